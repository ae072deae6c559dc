import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import { yuanOf } from '../../services/money';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import type { PayAccount } from '../../shared/books/books';
import { useSend } from '../../kit/useSend';
import { updateAdditionalInfo } from './api';
import { BottomConfirmBar } from '../pieces/BottomConfirmBar';
import type { CleaningOrder } from './records';
import { typedFen } from '../pieces/typedFen';
import { useOrderSources } from './useOrderSources';

const READING_TIME = 1500;

const ownerOf = ({ saleUserId, saleUserName }: CleaningOrder) =>
  saleUserId ? { id: saleUserId, name: saleUserName ?? '' } : undefined;

const accountOf = (order: CleaningOrder): PayAccount | undefined =>
  order.commissionPayType
    ? { payType: order.commissionPayType, payTypeName: order.commissionPayTypeName ?? '' }
    : undefined;

/** Who sold an order, for what commission, and where it came from. */
export function AdditionalInfo({ navigation, route }: ScreenProps<'AdditionalInfo'>) {
  const order = route.params.orderInfo ?? { id: '' };
  const [owner, setOwner] = useState<{ id: Id; name: string } | undefined>(ownerOf(order));
  const [commission, setCommission] = useState(
    order.saleCommission ? yuanOf(order.saleCommission) : '',
  );
  const [account, setAccount] = useState(accountOf(order));
  const [channelNo, setChannelNo] = useState(order.channelNo ?? '');
  const [orderSource, setOrderSource] = useState(order.orderSource ?? '');
  useAskToLeave(navigation, { owner, commission, account, channelNo, orderSource });
  const sources = useOrderSources(orderSource, setOrderSource);
  // Of an order that has ended, the money is settled.
  const isOpen = isSame(order.state ?? 0, 0);
  const saleCommission = typedFen(commission) || 0;

  const { send } = useSend(
    () =>
      updateAdditionalInfo({
        id: order.id,
        channelNo,
        saleCommission,
        saleUserId: owner?.id,
        orderSource,
        commissionPayType: account?.payType,
      }),
    { done: '更新附加信息成功' },
    () => leaveWhenShown(navigation, READING_TIME),
  );
  function submit() {
    if (isOpen && saleCommission && !account) MessageTips.showTips('请选择付款账户');
    else void send();
  }
  const chooseOwner = () =>
    pageTool.navigate(navigation, 'SelectSalesOwner', {
      selectOwner: owner,
      onSelectEmployee: setOwner,
    });
  const chooseAccount = () =>
    pageTool.navigate(navigation, 'SelectPayType', {
      selectedValue: account,
      onSelectPayType: setAccount,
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
        <TextRow
          label="销售提成(元)"
          placeholder="请输入销售提成"
          keyboardType="numeric"
          editable={isOpen}
          value={commission}
          onChange={setCommission}
        />
        <ChooseRow
          label="付款账户"
          value={account?.payTypeName}
          placeholder="请选择账户"
          onPress={isOpen ? chooseAccount : undefined}
        />
        <TextRow
          label="渠道编号"
          placeholder="请输入渠道编号"
          value={channelNo}
          onChange={setChannelNo}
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
