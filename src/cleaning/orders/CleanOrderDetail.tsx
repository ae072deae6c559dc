import { ScrollView, StyleSheet, View } from 'react-native';
import { copy } from '../../kit/copy';
import { Button } from '../../kit/buttons/Button';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useSend } from '../../kit/sending/useSend';
import { useLoad } from '../../kit/loading/useLoad';
import { inform } from '../../services/feedback/confirm';
import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { telTool } from '../../services/publicTool/telTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { queryLog } from '../api';
import { closeOrder } from './api';
import { spacedAddress } from '../pieces/addressText';
import { FootButtons } from '../pieces/FootButtons';
import { mayStillEdit } from '../pieces/lateEdits';
import { LogSection } from '../pieces/LogSection';
import { contactText } from './OrderCard';
import { OrderSection } from '../pieces/OrderSection';
import { CLOSED, orderStateText } from './orderStates';
import { stillInState } from './stillInState';
import { queryOrder } from '../../shared/order/api';

const time = timeTool.YYYY_MM_DD_HH_mm_ss;

/** One order, with what can still be changed in it. */
export function CleanOrderDetail({ navigation, route }: ScreenProps<'CleanOrderDetail'>) {
  const { orderId } = route.params;
  const loaded = useLoad(queryOrder, [orderId], { loading: '' });
  const log = useLoad(queryLog, [orderId], { quiet: true });
  const { value: order } = loaded;
  const { send: close } = useSend({
    send: async () => {
      await stillInState(orderId, order?.combineState);
      await closeOrder(orderId);
    },
    done: '操作成功',
    stays: true,
    tell: () => {
      // At once, so that nothing is offered that would be refused.
      if (order) loaded.setValue({ ...order, combineState: CLOSED });
    },
  });

  // Without the record an editor would begin empty, and its text replace the one that is kept.
  if (!order) {
    return (
      <View style={viewStyle.style.page}>
        <WhyEmpty from={loaded} />
      </View>
    );
  }

  /** One that may be stale is read again before it is edited. */
  const toEdit = (remark?: string | null) =>
    loaded.state === 'failed' ? undefined : (remark ?? '');
  const editServiceRemark = () =>
    pageTool.navigate(navigation, 'ServiceReminder', {
      orderId,
      remark: toEdit(order.serviceRemark),
    });
  const editAfterSale = () =>
    pageTool.navigate(navigation, 'SaleRemarked', {
      orderId,
      remark: toEdit(order.afterSaleRemark),
    });
  const collect = () => {
    if (Number(order.isInsteadOrder)) {
      pageTool.navigate(navigation, 'CollectMoney', {
        orderId,
        buyerUserId: order.buyerUserId ?? '',
      });
    } else {
      inform('该订单由用户发起，请联系用户在微网站中完成支付', '确定');
    }
  };

  const isIn = (...states: number[]) => states.some((state) => isSame(order.combineState, state));
  const address = order.orderAddress;

  return (
    <View style={viewStyle.style.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.band}>{`${orderStateText(order)}  ￥${yuanOf(order.payCash, 2)}`}</Text>
        <View style={styles.client}>
          <View style={styles.contact}>
            <Text style={styles.name}>{contactText(address)}</Text>
            <Button
              outlined
              title="拨打电话"
              onPress={() => void telTool.call(order.buyerUserPhone)}
            />
          </View>
          <Text style={viewStyle.text.body}>{spacedAddress(address)}</Text>
        </View>
        <OrderSection
          title="服务信息"
          rows={[
            ['客户购买备注', order.requireInfo],
            ['服务提醒', order.serviceRemark, editServiceRemark],
            ['售后备注', order.afterSaleRemark, editAfterSale],
          ]}
        />
        <OrderSection
          title="项目信息"
          rows={[
            ['项目名称', order.title],
            ['数量', Number(order.totalGoodsNum) || 1],
          ]}
        />
        <OrderSection
          title="结算信息"
          rows={[
            ['现价', yuanOf(order.totalAmount)],
            ['优惠券', yuanOf(order.offerAmount)],
            ['支付备注', order.payRemark],
            ['购买金额', yuanOf(order.payCash)],
          ]}
        />
        <OrderSection
          title="其他"
          rows={[
            ['购买时间', time(order.addTime)],
            ['支付方式', order.payTypeName],
            ['支付时间', time(order.payTime) || '--'],
            [
              '订单编号',
              <View key="number" style={styles.number}>
                <Text style={viewStyle.text.body}>{order.id}</Text>
                <TouchableOpacity
                  accessibilityRole="button"
                  hitSlop={12}
                  onPress={() => copy(order.id, '复制成功', '编号为空')}
                >
                  <Text style={styles.copy}>复制</Text>
                </TouchableOpacity>
              </View>,
            ],
            ['购买门店', order.shopName],
            ['创建人', order.addUserName],
          ]}
        />
        <OrderSection
          title="附加信息"
          rows={[
            ['销售归属', order.saleUserName],
            ['销售提成(元)', yuanOf(order.saleCommission, 2)],
            ['付款账户', order.commissionPayTypeName],
            ['渠道编号', order.channelNo],
            ['订单来源', order.orderSource],
          ]}
        />
        <LogSection from={log} timeText={time} />
      </ScrollView>
      <FootButtons>
        {isIn(0, 1, 2) && mayStillEdit(order.addTime) && (
          <Button
            outlined
            title="编辑附加信息"
            onPress={() => pageTool.navigate(navigation, 'AdditionalInfo', { orderInfo: order })}
          />
        )}
        {isIn(0, 1) && <Button outlined title="关闭订单" onPress={() => void close()} />}
        {isIn(0) && <Button title="收钱" onPress={collect} />}
      </FootButtons>
    </View>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide },
  band: {
    ...text.page,
    padding: space.edge,
    color: font.color.white,
    backgroundColor: font.color.main,
  },
  client: { padding: space.edge, rowGap: space.gap, backgroundColor: background.white },
  contact: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.title, flex: 1 },
  number: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  copy: { ...text.body, color: font.color.main },
});
