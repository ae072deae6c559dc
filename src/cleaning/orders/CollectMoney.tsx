import { useState } from 'react';
import { SwitchBtn } from '../../kit/buttons/SwitchBtn';
import { ChooseRow, NotesRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useLoad } from '../../kit/useLoad';
import { MessageTips } from '../../services/MessageTips';
import { yuanOf } from '../../services/money';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { PayAccount } from '../../shared/books/books';
import { useSend } from '../../kit/useSend';
import { queryOfflineAccount } from '../clients/api';
import { payOrderByOffline, updatePayInfo } from './api';
import { balanceOf } from '../clients/balanceOf';
import { BottomConfirmBar } from '../pieces/BottomConfirmBar';
import { PayQrcodeModal } from '../pieces/PayQrcodeModal';
import { TipModal } from './TipModal';
import { typedFen } from '../pieces/typedFen';

const READING_TIME = 1500;

/** Books what a client pays for an order, from the balance or into one of the shop's accounts. */
export function CollectMoney({ navigation, route }: ScreenProps<'CollectMoney'>) {
  const { orderId, buyerUserId } = route.params;
  const client = useLoad(queryOfflineAccount, [buyerUserId], { quiet: true });
  const balance = balanceOf(client.value);
  const [usesBalance, setUsesBalance] = useState(false);
  const [account, setAccount] = useState<PayAccount>();
  const [amount, setAmount] = useState('');
  const [payRemark, setPayRemark] = useState('');
  const [dialog, setDialog] = useState<'tip' | 'code'>();
  useAskToLeave(navigation, { amount, payRemark });
  const closeDialog = () => setDialog(undefined);

  const { send: pay } = useSend(
    async () => {
      await updatePayInfo({
        id: orderId,
        payCash: typedFen(amount) || 0,
        ...(payRemark && { payRemark }),
        ...(!usesBalance && { payType: account?.payType }),
      });
      await payOrderByOffline(orderId);
    },
    { done: '支付成功' },
    () => leaveWhenShown(navigation, READING_TIME),
  );

  // A balance that does not cover the amount gives way to an account, once it is known.
  if (usesBalance && client.state !== 'loading' && balance < (typedFen(amount) || 0)) {
    setUsesBalance(false);
    setDialog('tip');
  }
  function switchBalance(isOn: boolean) {
    setUsesBalance(isOn);
    if (client.state === 'failed') client.load();
  }
  const chooseAccount = () =>
    pageTool.navigate(navigation, 'SelectPayType', {
      selectedValue: account,
      onSelectPayType: setAccount,
    });
  function submit() {
    if (typedFen(amount) === '') MessageTips.showTips('请输入支付金额');
    else void pay();
  }
  function confirm() {
    if (usesBalance) submit();
    else if (!account) MessageTips.showTips('请选择收款方式');
    else if (Number(account.qrcodeIsOpen)) setDialog('code');
    else submit();
  }

  return (
    <FormPage footer={<BottomConfirmBar onPress={confirm} />}>
      <FormRows>
        <SwitchBtn
          title="使用账户余额"
          viceTitle={`账户余额：¥${yuanOf(balance)}`}
          switchStatus={usesBalance}
          switch={switchBalance}
        />
        {!usesBalance && (
          <ChooseRow
            required
            label="收款方式"
            value={account?.payTypeName}
            placeholder="请选择收款方式"
            onPress={chooseAccount}
          />
        )}
        <TextRow
          required
          label="支付金额"
          placeholder="请输入支付金额"
          keyboardType="number-pad"
          value={amount}
          onChange={setAmount}
        />
      </FormRows>
      <FormRows>
        <NotesRow
          label="支付备注"
          placeholder="客户和商家可见，服务人员不可见"
          maxLength={200}
          value={payRemark}
          onChange={setPayRemark}
        />
      </FormRows>
      <TipModal
        visiable={dialog === 'tip'}
        content="账户余额不足以支付本订单，请选择其他收款方式"
        onClose={closeDialog}
        onConfirm={() => {
          closeDialog();
          chooseAccount();
        }}
      />
      <PayQrcodeModal
        visiable={dialog === 'code'}
        qrUrl={account?.qrcode}
        onClose={closeDialog}
        onConfirm={() => {
          closeDialog();
          submit();
        }}
      />
    </FormPage>
  );
}
