import { useState } from 'react';
import { SwitchBtn } from '../../kit/buttons/SwitchBtn';
import { NotesRow, SumRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { useSend } from '../../kit/sending/useSend';
import type { ScreenProps } from '../../services/navigation/navigation';
import { leaveIfChanged } from '../../services/request/stillAs';
import { fenToSend, readSum } from '../../services/values/typedNumber';
import { AccountRow, chooseAccount } from '../../shared/books/AccountRow';
import type { PayAccount } from '../../shared/books/books';
import { useClientBalance } from '../clients/useClientBalance';
import { BottomConfirmBar } from '../pieces/BottomConfirmBar';
import { PayQrcodeModal } from '../pieces/PayQrcodeModal';
import { useCodeOf } from '../pieces/useCodeOf';
import { bookPayment } from './bookPayment';
import { UNPAID } from './orderStates';
import { stillInState } from './stillInState';
import { TipModal } from './TipModal';

interface Payment {
  usesBalance: boolean;
  account?: PayAccount;
  amount: string;
  payRemark: string;
}

const unpaid: Payment = { usesBalance: false, amount: '', payRemark: '' };

/** Books what a client pays for an order, from the balance or into one of the shop's accounts. */
export function CollectMoney({ navigation, route }: ScreenProps<'CollectMoney'>) {
  const { orderId, buyerUserId } = route.params;
  const balance = useClientBalance(buyerUserId);
  const [isScanning, setScanning] = useState(false);
  /** What is paid is taken from the balance, which then seems too small for it. */
  const [isPaying, setPaying] = useState(false);

  const { values, enter, submit, isRefused, maySend } = useForm(navigation, {
    start: unpaid,
    refusal({ usesBalance, account, amount }) {
      if (!usesBalance && !account) return '请选择收款方式';
      if (!amount.trim()) return '请输入支付金额';
      return usesBalance ? balance.refusal() : undefined;
    },
    async send({ usesBalance, account, amount, payRemark }) {
      setPaying(true);
      try {
        await bookPayment({
          id: orderId,
          payCash: fenToSend(amount) ?? 0,
          ...(payRemark && { payRemark }),
          ...(!usesBalance && { payType: account?.payType }),
        });
      } catch (thrown) {
        setPaying(false);
        leaveIfChanged(navigation)(thrown);
      }
    },
    done: '支付成功',
    pause: 1500,
  });
  /** Not for an order that is paid by now, or the client would pay again. */
  const { send: showCode } = useSend({
    send: () => stillInState(orderId, UNPAID).catch(leaveIfChanged(navigation)),
    stays: true,
    next: () => setScanning(true),
  });
  const { account, amount } = values;
  const code = useCodeOf(account, isScanning);
  const fen = readSum(amount);
  const isShort =
    !isPaying && values.usesBalance && balance.isShortOf(typeof fen === 'number' ? fen : 0);
  const usesBalance = values.usesBalance && !isShort;

  async function confirm() {
    const hasCode = !usesBalance && !!Number(account?.qrcodeIsOpen);
    if (!hasCode) submit();
    else if (!isRefused() && (await maySend())) void showCode();
  }
  const takeAccount = (chosen: PayAccount) => enter({ account: chosen });

  return (
    <FormPage footer={<BottomConfirmBar onPress={() => void confirm()} />}>
      <FormRows>
        <SwitchBtn
          title="使用账户余额"
          viceTitle={`账户余额：¥${balance.text}`}
          switchStatus={usesBalance}
          switch={(isOn) => {
            enter({ usesBalance: isOn });
            balance.askAgain();
          }}
        />
        {!usesBalance && (
          <AccountRow
            required
            navigation={navigation}
            label="收款方式"
            placeholder="请选择收款方式"
            value={account}
            onChange={takeAccount}
          />
        )}
        <SumRow
          required
          label="支付金额"
          placeholder="请输入支付金额"
          value={amount}
          onChange={(yuan) => enter({ amount: yuan })}
        />
      </FormRows>
      <FormRows>
        <NotesRow
          label="支付备注"
          placeholder="客户和商家可见，服务人员不可见"
          maxLength={200}
          value={values.payRemark}
          onChange={(payRemark) => enter({ payRemark })}
        />
      </FormRows>
      <TipModal
        visiable={isShort}
        content="账户余额不足以支付本订单，请选择其他收款方式"
        onClose={() => enter({ usesBalance: false })}
        onConfirm={() => {
          enter({ usesBalance: false });
          chooseAccount(navigation, account, takeAccount);
        }}
      />
      <PayQrcodeModal
        visiable={isScanning}
        qrUrl={code}
        onClose={() => setScanning(false)}
        onConfirm={() => {
          setScanning(false);
          submit();
        }}
      />
    </FormPage>
  );
}
