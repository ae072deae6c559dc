/*
 * Draws one package as a card: purchase time and state on top, then its name with the remaining
 * uses, the client and the address, and below them the expiry and the buttons. Pressing the middle
 * part is reported to the parent, whereas calling the client and making an appointment are handled
 * here. The count of remaining uses is exported, since the package's own screen shows it too.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Card, CardTitle } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { shownValue } from '../../kit/ValueRow';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { telTool } from '../../services/publicTool/telTool';
import { _getAddr } from '../pieces/addressText';
import { GlyphLines } from '../pieces/CardRows';
import { BlueBtns, WhiteBtns } from '../pieces/SmallButtons';
import type { ClientPackage } from './records';
import { STATE_LIST, textOf } from './states';

interface MealCardProps {
  item: ClientPackage;
  onPress: (item: ClientPackage) => void;
  boxStyle?: StyleProp<ViewStyle>;
}

/**
 * A missing count is taken as 0, so a record with 10 services and no used count has 10 left. The
 * result is not held at zero: 10 services with 12 used give -2, which is why the card tests for
 * more than 0.
 */
export const usesLeft = ({ serviceAllNum, useAllNum }: Partial<ClientPackage>) =>
  (serviceAllNum ?? 0) - (useAllNum ?? 0);

/** A package of visits with what is left of it. */
export function MealCard({ item, onPress, boxStyle }: MealCardProps) {
  // Taken from the context, so parents need not pass it; the card must therefore be rendered
  // inside a navigator.
  const navigation = useNavigation<Navigation>();
  const { orderNo, orderAddressVo, receiverPhone } = item;
  const lines: [Glyph, string][] = [[glyphs.place, _getAddr({ ...item, houseNumber: '' })]];
  // The person is put in front of the address, which is already in the list; without an order
  // address the place line stands alone.
  if (orderAddressVo) {
    const { name, phone } = orderAddressVo;
    lines.unshift([glyphs.person, `${name ?? ''} ${phone ?? ''}`]);
  }
  // An unpaid package shows 待支付 whatever its state says. The buttons lie outside the touchable
  // middle part, so pressing them does not also open the package. Without a phone or an order
  // number the matching button does nothing, and with no uses left the appointment button is gone.
  return (
    <Card style={boxStyle}>
      <CardTitle text={`购买时间:${shownValue(item.addTime)}`}>
        <Text style={viewStyle.text.body}>
          {isSame(item.payState, 0) ? '待支付' : textOf(STATE_LIST, item.state)}
        </Text>
      </CardTitle>
      <TouchableOpacity accessibilityRole="button" onPress={() => onPress(item)}>
        <Text numberOfLines={1} style={styles.name}>
          {`${item.packageName ?? ''}（${usesLeft(item)}/${item.serviceAllNum ?? 0})`}
        </Text>
        <GlyphLines lines={lines} />
      </TouchableOpacity>
      <Line />
      <View style={styles.foot}>
        <Text style={styles.end}>{`有效期：${item.expirationTime || '永久有效'}`}</Text>
        <View style={styles.buttons}>
          <WhiteBtns
            btnText="联系客户"
            onPress={() => receiverPhone && void telTool.call(receiverPhone)}
          />
          {usesLeft(item) > 0 && (
            <BlueBtns
              btnText="新建预约"
              onPress={() =>
                orderNo && pageTool.navigate(navigation, 'CreateAppointment', { orderId: orderNo })
              }
            />
          )}
        </View>
      </View>
    </Card>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  name: { ...text.body, marginBottom: space.line, fontWeight: '600' },
  // The buttons go below an end that has a time of day, where the screen is narrow.
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.gap,
    marginTop: space.gap,
  },
  end: { ...text.note, flexGrow: 1 },
  buttons: { flexDirection: 'row', columnGap: space.gap },
});
