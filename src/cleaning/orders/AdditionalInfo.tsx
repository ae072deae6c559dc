import { StyleSheet } from 'react-native';
import { ChooseRow, SumRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { useLoad } from '../../kit/loading/useLoad';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { isSameRecord } from '../../services/values/isSameRecord';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { fenToSend, readSum, typedYuan } from '../../services/values/typedNumber';
import { AccountRow } from '../../shared/books/AccountRow';
import { BottomConfirmBar } from '../pieces/BottomConfirmBar';
import { commissionAccountOf } from '../pieces/commissionAccountOf';
import { updateAdditionalInfo } from './api';
import { useOrderSources } from './useOrderSources';
import { queryOrder, type OrderRecord } from '../../shared/order/api';

const draftOf = (order: Partial<OrderRecord>) => ({
  owner: order.saleUserId ? { id: order.saleUserId, name: order.saleUserName ?? '' } : undefined,
  commission: typedYuan(order.saleCommission),
  account: commissionAccountOf(order),
  channelNo: order.channelNo ?? '',
  orderSource: order.orderSource ?? '',
});

type Draft = ReturnType<typeof draftOf>;

const bodyOf = ({ owner, commission, account, channelNo, orderSource }: Draft) => ({
  channelNo,
  saleCommission: fenToSend(commission) ?? 0,
  saleUserId: owner?.id,
  orderSource,
  commissionPayType: account?.payType,
});

/** Who sold an order, for what commission, and where it came from. */
export function AdditionalInfo({ navigation, route }: ScreenProps<'AdditionalInfo'>) {
  const { orderInfo } = route.params;
  const stored = useLoad(queryOrder, orderInfo?.id && [orderInfo.id], { quiet: true });
  const order = stored.value ?? orderInfo ?? { id: '' };
  const isOpen = isSame(order.state ?? 0, 0);
  /** Of an order that has ended, the money is settled. */
  const shownOf = (draft: Draft): Draft => {
    const { owner, commission, account } = draftOf(order);
    return isOpen ? draft : { ...draft, owner, commission, account };
  };
  const form = useForm(navigation, {
    start: draftOf(order),
    record: stored,
    labels: {
      owner: (now) => `销售归属改为“${now?.name || '暂无'}”`,
      commission: '销售提成',
      account: (now) => `付款账户改为“${now?.payTypeName || '暂无'}”`,
      channelNo: '渠道编号',
      orderSource: '订单来源',
    },
    refusal: ({ commission, account }) =>
      isOpen && readSum(commission) && !account ? '请选择付款账户' : undefined,
    send: (info) => updateAdditionalInfo({ id: order.id, ...bodyOf(shownOf(info)) }),
    done: '更新附加信息成功',
    // It may have ended while he typed.
    tell: (info) => {
      if (isSameRecord(info, shownOf(info))) return;
      MessageTips.showTips('订单已结束，销售归属、销售提成、付款账户没有修改');
    },
    pause: 1500,
  });
  const { enter, submit } = form;
  const values = shownOf(form.values);
  const { owner, orderSource } = values;
  const sources = useOrderSources(orderSource, (text) => enter({ orderSource: text }));
  const chooseOwner = () =>
    pageTool.navigate(navigation, 'SelectSalesOwner', {
      selectOwner: owner,
      onSelectEmployee: (chosen) => enter({ owner: chosen }),
    });

  return (
    <FormPage footer={<BottomConfirmBar onPress={submit} />}>
      <FormRows>
        <ChooseRow
          label="销售归属"
          value={owner?.name}
          placeholder="请选择业绩归属销售"
          onPress={isOpen ? chooseOwner : undefined}
        />
        <SumRow
          label="销售提成(元)"
          placeholder="请输入销售提成"
          editable={isOpen}
          value={values.commission}
          onChange={(commission) => enter({ commission })}
        />
        <AccountRow
          navigation={navigation}
          label="付款账户"
          placeholder="请选择账户"
          value={values.account}
          onChange={isOpen ? (account) => enter({ account }) : undefined}
        />
        <TextRow
          label="渠道编号"
          placeholder="请输入渠道编号"
          value={values.channelNo}
          onChange={(channelNo) => enter({ channelNo })}
        />
        <ChooseRow
          label="订单来源"
          value={orderSource}
          placeholder="请选择订单来源"
          onPress={sources.open}
        />
      </FormRows>
      <Text style={styles.note}>*订单完成/取消时销售归属、销售提成、付款账户不可再修改</Text>
      {sources.sheet}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  note: { ...viewStyle.text.hint, margin: viewStyle.space.edge },
});
