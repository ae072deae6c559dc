import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ValueRow } from '../../../kit/ValueRow';
import { Loaded } from '../../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../../services/navigation/navigation';
import { useSend } from '../../../kit/sending/useSend';
import { stillAs } from '../../../services/request/stillAs';
import { queryOrder, type OrderRecord } from '../../../shared/order/api';
import { cancelOrder, completeOrder, queryRefundSettings } from './api';
import { CancelOrderDialog } from './CancelOrderDialog';
import {
  mayCancel,
  mayComplete,
  needsRefund,
  orderRows,
  refundAnswer,
  stateOf,
  type OrderRow,
} from './orderRecord';

/** One order that a buyer placed with the shop, which completes it or cancels it here. */
export function OrderDetail({ navigation, route }: ScreenProps<'OrderDetail'>) {
  const { orderId, callBack } = route.params;
  const order = useLoad(queryOrder, [orderId], { loading: '加载中...', onlyAfterChange: true });
  /** The order as it stood when the reason was asked for. */
  const [cancelling, setCancelling] = useState<OrderRecord>();
  const [closeReason, setCloseReason] = useState('');

  const leave = () => leaveWhenShown(navigation, 0);
  const tell = () => callBack?.(true);
  const { send: complete } = useSend({
    send: ({ id }: OrderRecord) => completeOrder(id),
    loading: '操作中...',
    done: '操作成功',
    next: leave,
    tell,
  });
  /** The buyer may pay while the order stands here. */
  const isStillSo = (shown: OrderRecord) =>
    stillAs(
      shown,
      () => queryOrder(orderId),
      ({ combineState }) => combineState,
      (now) => `订单${stateOf(now)?.tag ?? '状态已变化'}，请核对后再操作`,
    );
  const { send: cancel } = useSend({
    send: async (shown: OrderRecord) => {
      await isStillSo(shown);
      await cancelOrder(shown.id, closeReason);
    },
    loading: '取消中...',
    done: '取消成功',
    next: leave,
    tell,
  });
  const { send: askForRefund } = useSend({
    send: (_asked: OrderRecord) => queryRefundSettings(),
    loading: '查询退款设置...',
    stays: true,
    next: (settings, asked) => {
      const answer = refundAnswer(settings ?? {}, asked);
      if (answer === 'confirm') confirmRefund(() => setCancelling(asked));
      else MessageTips.showTips(answer);
    },
  });

  const { send: askToCancel } = useSend({
    send: isStillSo,
    stays: true,
    next: (_, shown) => (needsRefund(shown) ? void askForRefund(shown) : setCancelling(shown)),
  });

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={order}>
        {(shown) => (
          <>
            <ScrollView keyboardDismissMode="on-drag">
              <Row label="订单编号" value={shown.id} {...stateOf(shown)} />
              {orderRows(shown).map((row) => (
                <Row key={row.label} {...row} />
              ))}
              <View style={styles.buttons}>
                {mayComplete(shown) && <Button text="完成订单" onPress={() => complete(shown)} />}
                {mayCancel(shown) && <Button text="取消订单" onPress={() => askToCancel(shown)} />}
              </View>
            </ScrollView>
            <CancelOrderDialog
              visible={!!cancelling}
              reason={closeReason}
              onChange={setCloseReason}
              onClose={() => setCancelling(undefined)}
              onConfirm={() => {
                setCancelling(undefined);
                if (cancelling) void cancel(cancelling);
              }}
            />
          </>
        )}
      </Loaded>
    </View>
  );
}

const confirmRefund = (onConfirm: () => void) =>
  MessageTips.showNormalAlertTips({
    title: '提示',
    desc: '在线退款功能已打开，钱款将原路退还给用户，确认取消订单？',
    buttons: [{ text: '确定取消', clickCallback: onConfirm }, { text: '再想想' }],
  });

const Row = ({ label, value, gap, tag, tagColor = orange }: OrderRow) => (
  <View style={[styles.row, gap && styles.gap]}>
    <View style={styles.value}>
      <ValueRow label={label} value={value} labelWidth={80} />
    </View>
    {!!tag && (
      <View style={[styles.tag, { borderColor: tagColor }]}>
        <Text style={[styles.tagText, { color: tagColor }]}>{tag}</Text>
      </View>
    )}
  </View>
);

const Button = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.button} onPress={onPress} accessibilityRole="button">
    <Text style={styles.buttonText}>{text}</Text>
  </TouchableOpacity>
);

const orange = viewStyle.font.color.orange;
const { color } = viewStyle.font;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: viewStyle.space.edge,
    paddingVertical: 6,
    backgroundColor: viewStyle.background.white,
  },
  gap: { marginTop: 10 },
  value: { flex: 1 },
  tag: {
    height: 22,
    marginLeft: 8,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 2,
    justifyContent: 'center',
  },
  tagText: { fontSize: 12 },
  buttons: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: viewStyle.space.edge,
    paddingTop: 20,
    paddingBottom: 20 + viewStyle.bottomSafeHeight,
  },
  button: {
    flex: 1,
    height: 50,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.font.color.main,
  },
  buttonText: { fontSize: 18, color: color.white },
});
