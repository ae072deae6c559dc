/*
 * Draws one visit as a card: its time and state on top, then the product, the client's details and
 * the buttons. Every tap that the card handles leaves through onCellActionClick together with the
 * order and its index, so the card neither navigates nor sends requests itself. It is memoised, so
 * it renders again only when a prop changes by reference.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Card, CardTitle } from '../../../kit/Card';
import { Line } from '../../../kit/Line';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { glyphs, type Glyph } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import { yuanOf } from '../../../services/values/money';
import { spacedAddress, visitTimeText } from '../../pieces/addressText';
import { Badge, GlyphLines } from '../../pieces/CardRows';
import { STATE_LIST2, textOf } from '../../clients/states';
import type { CleanServiceOrder } from '../records';
import { VisitButtons, type VisitAction } from '../VisitButtons';

/**
 * The extra action comes from the tap on the payment, not from VisitButtons.
 */
export type WorkOrderAction = VisitAction | 'gotoOrderDetail';

interface WorkOrderCardProps {
  order: CleanServiceOrder;
  /** Its place in the list. */
  index: number;
  /**
   * Pass the same function from render to render; a new one each time would undo the memoising of
   * every card.
   */
  onCellActionClick: (action: WorkOrderAction, order: CleanServiceOrder, index: number) => void;
  style?: StyleProp<ViewStyle>;
  /** With what was paid for the order that it belongs to, which a tap there opens. */
  showOrderInfo?: boolean;
}

/** A work order with what can be done with it. */
export const WorkOrderCard = memo(function WorkOrderCard(props: WorkOrderCardProps) {
  const { order, index, onCellActionClick, style, showOrderInfo = true } = props;
  // The reminder falls back with ||, so empty notes give way to the remark of the order, and an
  // empty remark to the fixed text. A missing name or phone becomes an empty text instead of the
  // word "undefined".
  const lines: [Glyph, string][] = [
    [glyphs.person, `${order.customerName ?? ''}   ${order.customerPhone ?? ''}`],
    [glyphs.reminder, order.notes || order.serviceRemark || '未填写服务信息'],
    [glyphs.place, spacedAddress(order)],
  ];
  // Calling act only makes a press handler, bound to this order and index; nothing happens until
  // the press. VisitButtons gets act itself and makes its own handlers.
  const act = (action: WorkOrderAction) => () => onCellActionClick(action, order, index);
  // The payment needs both source 1 and showOrderInfo. Any payState but 1 reads as 待支付, and any
  // orderType but 2 as 单.
  return (
    <Card style={style}>
      <CardTitle text={visitTimeText(order.serviceTime)}>
        <Text style={styles.orange}>{textOf(STATE_LIST2, order.state)}</Text>
      </CardTitle>
      <Line />
      <View style={styles.product}>
        <Badge text={isSame(order.orderType, 2) ? '套' : '单'} />
        <Text numberOfLines={1} style={styles.name}>
          {order.productName}
        </Text>
        {isSame(order.source, 1) && showOrderInfo && (
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={12}
            style={styles.sale}
            onPress={act('gotoOrderDetail')}
          >
            <Text style={styles.orange}>
              {`${isSame(order.payState, 1) ? '已支付' : '待支付'}  ${yuanOf(order.serviceFee, 2)}`}
            </Text>
            <RowArrow size={16} color={font.color.orange} />
          </TouchableOpacity>
        )}
      </View>
      <GlyphLines lines={lines} />
      <Line />
      <VisitButtons state={order.state} mayPay={isSame(order.state, 1)} act={act} />
    </Card>
  );
});

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  orange: { ...text.body, color: font.color.orange },
  product: { flexDirection: 'row', alignItems: 'center', marginVertical: space.gap },
  name: { ...text.title, flex: 1 },
  sale: { flexDirection: 'row', alignItems: 'center', marginLeft: space.gap },
});
