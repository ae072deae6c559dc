import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { Text } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import { timeTool } from '../../services/publicTool/timeTool';
import { spacedAddress } from '../pieces/addressText';
import { Badge, CardButtons, GlyphLines } from '../pieces/CardRows';
import { isPackage, orderButtons, orderStateText, type OrderAction } from './orderStates';
import type { ClientAddress } from '../../shared/address/clientAddress';
import type { OrderRecord } from '../../shared/order/api';

interface OrderCardProps {
  order: OrderRecord;
  /** Its place in the list. */
  index: number;
  onCellActionClick: (action: OrderAction, order: OrderRecord, index: number) => void;
  onPress: () => void;
}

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
          [glyphs.reminder, timeTool.shortTime(serviceTime, 'MM-DD HH:mm') || '--'] as [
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
        <Badge text={isPackage(order) ? '套' : '单'} />
        {!!Number(newFlag) && <Badge text="新订单" color={colours.alarm} />}
        <Text numberOfLines={1} style={styles.name}>
          {title}
        </Text>
        <Text style={styles.uses}>
          {` （${total - Number(usedGoodsNum ?? 0)} / ${total || '--'}）`}
        </Text>
      </View>
      <GlyphLines lines={lines} />
      <Line />
      <CardButtons>
        {orderButtons(order).map(({ text, action, isMain }) => (
          <Button
            key={action}
            title={text}
            outlined={!isMain}
            isFinal={action === 'closeOrder'}
            style={styles.button}
            onPress={() => onCellActionClick(action, order, index)}
          />
        ))}
      </CardButtons>
    </Card>
  );
});

const { text: texts, space, font, colours } = viewStyle;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', columnGap: space.gap, marginBottom: space.gap },
  time: { ...texts.note, flex: 1, lineHeight: 20 },
  state: { ...texts.body, color: font.color.orange },
  title: { flexDirection: 'row', alignItems: 'center', marginVertical: space.gap },
  // A long one leaves the visits beside it whole.
  name: { ...texts.title, flexShrink: 1 },
  uses: { ...texts.title, flexShrink: 0 },
  button: { minWidth: 76, paddingHorizontal: 6 },
});
