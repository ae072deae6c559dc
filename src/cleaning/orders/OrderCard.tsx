import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { Icon } from '../../kit/Icon';
import { Line } from '../../kit/Line';
import { Text } from '../../kit/primitives';
import { glyphs, type Glyph } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { yuanOf } from '../../services/money';
import { timeTool } from '../../services/publicTool/timeTool';
import type { CleaningOrder, ClientAddress } from '../records';
import { isPackage, orderButtons, orderStateText, type OrderAction } from './orderStates';

interface OrderCardProps {
  order: CleaningOrder;
  /** Its place in the list. */
  index: number;
  onCellActionClick: (action: OrderAction, order: CleaningOrder, index: number) => void;
  onPress: () => void;
}

export const spacedAddress = (address?: ClientAddress | null) =>
  [address?.province, address?.city, address?.district, address?.address, address?.houseNumber]
    .map((part) => part ?? '')
    .join(' ');

export const contactText = (address?: ClientAddress | null) =>
  `${address?.name || '--'}   ${address?.phone || '--'}`;

/** An order with what can be done with it. */
export const OrderCard = memo(function OrderCard(props: OrderCardProps) {
  const { order, index, onCellActionClick, onPress } = props;
  const { title, newFlag, totalGoodsNum, usedGoodsNum, orderAddressVo, serviceTime } = order;
  const total = Number(totalGoodsNum ?? 0);
  const lines: [Glyph, string][] = [
    ...(isPackage(order)
      ? []
      : [
          [glyphs.reminder, serviceTime ? timeTool.format(serviceTime, 'MM-DD HH:mm') : '--'] as [
            Glyph,
            string,
          ],
        ]),
    [glyphs.person, contactText(orderAddressVo)],
    [glyphs.place, spacedAddress(orderAddressVo)],
  ];
  return (
    <Card hasButtons onPress={onPress}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.time}>
          {`购买时间:${timeTool.YYYY_MM_DD_HH_mm(order.addTime)}`}
        </Text>
        <Text style={styles.state}>{`${orderStateText(order)}  ${yuanOf(order.payCash, 2)}`}</Text>
      </View>
      <Line />
      <View style={styles.title}>
        <Text style={styles.badge}>{isPackage(order) ? '套' : '单'}</Text>
        {!!newFlag && <Text style={[styles.badge, styles.newBadge]}>新订单</Text>}
        <Text numberOfLines={1} style={styles.name}>
          {`${title ?? ''} （${total - Number(usedGoodsNum ?? 0)} / ${total || '--'}）`}
        </Text>
      </View>
      {lines.map(([glyph, text]) => (
        <View key={glyph} style={styles.line}>
          <Icon iconCode={glyph} style={styles.glyph} />
          <Text numberOfLines={2} style={styles.lineText}>
            {text}
          </Text>
        </View>
      ))}
      <Line />
      <View style={styles.buttons}>
        {orderButtons(order).map(({ text, action, isMain }) => (
          <Button
            key={action}
            title={text}
            outlined={!isMain}
            style={styles.button}
            onPress={() => onCellActionClick(action, order, index)}
          />
        ))}
      </View>
    </Card>
  );
});

const { text: texts, space, radius, font, place } = viewStyle;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', columnGap: space.gap, marginBottom: space.gap },
  time: { ...texts.note, flex: 1, lineHeight: 20 },
  state: { ...texts.body, color: font.color.orange },
  title: { flexDirection: 'row', alignItems: 'center', marginVertical: space.gap },
  badge: {
    ...texts.tag,
    marginRight: space.gap,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: radius.tag,
    borderColor: font.color.orange,
    color: font.color.orange,
  },
  newBadge: { borderColor: place.alarm, color: place.alarm },
  name: { ...texts.title, flex: 1 },
  line: { flexDirection: 'row', marginBottom: space.line },
  glyph: { width: 22, fontSize: 14, lineHeight: 20, color: font.color.cccc },
  lineText: { ...texts.body, flex: 1, color: font.color.c666 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: space.gap,
    marginTop: space.gap,
  },
  button: { minWidth: 76, paddingHorizontal: 6 },
});
