import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useNewest } from '../../kit/useNewest';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { goBackIfShown, type Navigation } from '../../services/navigation';
import { useOnce } from '../../services/once';
import { request } from '../../services/request/request';
import type { ParamsOf } from '../../services/routeGroup';
import { CancelOrderDialog } from './CancelOrderDialog';
import {
  mayCancel,
  mayComplete,
  needsRefund,
  orderRows,
  orderStates,
  refundAnswer,
  type OrderRecord,
  type OrderRow,
  type RefundSettings,
} from './orderRecord';

interface OrderDetailProps {
  navigation: Navigation;
  route: { params?: Partial<ParamsOf<'OrderDetail'>> };
}

const tellFailure = (failure: unknown) => MessageTips.showTips(failureText(failure));

/** Posts under an indicator with a text of the page's own. */
function post<T>(loading: string, path: string, body: object): Promise<T> {
  MessageTips.showLoading(loading);
  return request.post<T>(path, body).finally(() => MessageTips.hideLoading());
}

const Tag = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.tag, { borderColor: color }]}>
    <Text style={{ fontSize: 12, color }}>{text}</Text>
  </View>
);

const Row = ({ label, value, gap, tag }: OrderRow) => (
  <View style={[styles.row, gap && styles.gap]}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
    {!!tag && <Tag text={tag} color="#F76E3C" />}
  </View>
);

const Button = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.button} onPress={onPress} accessibilityRole="button">
    <Text style={styles.buttonText}>{text}</Text>
  </TouchableOpacity>
);

/** One order that a buyer placed with the shop, which completes it or cancels it here. */
export function OrderDetail({ navigation, route }: OrderDetailProps) {
  const { orderId, callBack } = route.params ?? {};
  const [order, setOrder] = useState<OrderRecord>();
  const [hasFailed, setFailed] = useState(false);
  const [isCancelling, setCancelling] = useState(false);
  const [closeReason, setCloseReason] = useState('');
  const once = useOnce();
  const newest = useNewest();

  const load = useCallback(() => {
    newest(post<OrderRecord | null>('加载中...', '/b/order/queryInfo', { id: orderId })).then(
      (found) => {
        setOrder(found ?? undefined);
        setFailed(!found);
      },
      (failure) => {
        tellFailure(failure);
        setFailed(true);
      },
    );
  }, [newest, orderId]);
  useEffect(load, [load]);

  async function change(loading: string, path: string, body: object, success: string) {
    try {
      await once(() => post(loading, path, body));
    } catch (failure) {
      tellFailure(failure);
      return;
    }
    MessageTips.showTips(success);
    callBack?.(true);
    goBackIfShown(navigation);
  }

  async function askToCancel(asked: OrderRecord) {
    if (!needsRefund(asked)) {
      setCancelling(true);
      return;
    }
    let answer;
    try {
      const settings = await post<RefundSettings | null>(
        '查询退款设置...',
        '/crm/globalconfig/query',
        {},
      );
      answer = refundAnswer(settings ?? {}, asked);
    } catch (failure) {
      tellFailure(failure);
      return;
    }
    if (answer !== 'confirm') {
      MessageTips.showTips(answer);
      return;
    }
    MessageTips.showNormalAlertTips({
      title: '提示',
      desc: '在线退款功能已打开，钱款将原路退还给用户，确认取消订单？',
      buttons: [{ text: '确定取消', clickCallback: () => setCancelling(true) }, { text: '再想想' }],
    });
  }

  const state = orderStates[order?.combineState ?? -1];
  return (
    <View style={styles.page}>
      <ScrollView keyboardDismissMode="on-drag">
        <View style={styles.row}>
          <Text style={styles.label}>订单编号</Text>
          <Text style={styles.value}>{order?.id}</Text>
          {state && <Tag {...state} />}
        </View>
        {orderRows(order ?? {}).map((row) => (
          <Row key={row.label} {...row} />
        ))}
        <View style={styles.buttons}>
          {hasFailed && (
            <Button
              text="重新加载"
              onPress={() => {
                setFailed(false);
                load();
              }}
            />
          )}
          {order && mayComplete(order) && (
            <Button
              text="完成订单"
              onPress={() => change('操作中...', '/b/order/complete', { id: order.id }, '操作成功')}
            />
          )}
          {order && mayCancel(order) && (
            <Button text="取消订单" onPress={() => askToCancel(order)} />
          )}
        </View>
      </ScrollView>
      <CancelOrderDialog
        visible={isCancelling}
        reason={closeReason}
        onChange={setCloseReason}
        onClose={() => setCancelling(false)}
        onConfirm={() => {
          setCancelling(false);
          change('取消中...', '/b/order/cancel', { id: order?.id, closeReason }, '取消成功');
        }}
      />
    </View>
  );
}

const { color } = viewStyle.font;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: viewStyle.background.white,
  },
  gap: { marginTop: 10 },
  label: { width: 90, fontSize: 15, lineHeight: 22, color: color.c999 },
  value: { flex: 1, fontSize: 15, lineHeight: 22, color: color.c333 },
  tag: {
    height: 22,
    marginLeft: 8,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 2,
    justifyContent: 'center',
  },
  buttons: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 20,
    paddingBottom: 20 + viewStyle.bottomSafeHeight,
  },
  button: {
    flex: 1,
    height: 50,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.background.main,
  },
  buttonText: { fontSize: 18, color: color.white },
});
