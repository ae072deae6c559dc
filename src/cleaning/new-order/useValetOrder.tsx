import { useState } from 'react';
import { useForm } from '../../kit/form/useForm';
import { askMeanwhile, isWanted } from '../../services/feedback/confirm';
import { silentFailure } from '../../services/failure';
import { isSameRecord } from '../../services/values/isSameRecord';
import {
  goBackIfShown,
  leaveWhenShown,
  type Navigation,
} from '../../services/navigation/navigation';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { readSum } from '../../services/values/typedNumber';
import { useClientBalance } from '../clients/useClientBalance';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import { createInsteadOrder } from './api';
import { bookPayment, storePayment } from '../orders/bookPayment';
import { PayQrcodeModal } from '../pieces/PayQrcodeModal';
import { useCodeOf } from '../pieces/useCodeOf';
import { useValetStart } from './useValetStart';
import { orderOf, paymentOf, refusalOf, type ValetDraft } from './valetDraft';

/** For the message of a success, and then for the dialog to go. */
const LEAVING = 1500;

const ANOTHER = '上一个订单已提交，请到“订单”核对是否已支付。确定另外提交一个订单吗？';

type Payment = ReturnType<typeof paymentOf>;

/** An order that waits for its payment, with what it was made of. */
interface MadeOrder {
  id: Id;
  contents: string;
  /** As it was entered, and as the back end keeps it. */
  entered: Payment;
  payment: Payment;
}

/** What an order is about, apart from its payment. */
function contentsOf(draft: ValetDraft): string {
  const { payCash: _cash, payRemark: _remark, payType: _type, ...contents } = orderOf(draft);
  return JSON.stringify(contents);
}

/** An order as it is entered, made and paid: each once, whatever fails in between. */
export function useValetOrder(navigation: Navigation, params: NonNullable<ParamsOf<'ValetOrder'>>) {
  const [made, setMade] = useState<MadeOrder>();
  const [isCollecting, setCollecting] = useState(false);

  const {
    values: draft,
    enter,
    submit,
  } = useForm(navigation, {
    start: useValetStart(params),
    // From wherever it was opened.
    what: () => ['valet order'],
    typed: ({ userPhone, projectText, serviceTime }) => ({ userPhone, projectText, serviceTime }),
    refusal: (typed) => refusalOf(typed) ?? (typed.usesBalance ? balanceRefusal(typed) : undefined),
    async send(typed) {
      const contents = contentsOf(typed);
      const entered = paymentOf(typed);
      // A payment that failed is tried again for the same order, which also keeps what was corrected.
      if (made?.contents === contents) {
        if (isSameRecord(made.entered, entered)) return made;
        await storePayment({ id: made.id, ...entered });
        return { ...made, entered, payment: entered };
      }
      if (made && !(await askMeanwhile(navigation, () => isWanted(ANOTHER, '另外提交')))) {
        throw silentFailure();
      }
      const { id, payCash, payRemark, payType } = await createInsteadOrder(orderOf(typed));
      const payment = {
        payCash: payCash ?? entered.payCash,
        payRemark: payRemark ?? entered.payRemark,
        payType: payType ?? entered.payType,
      };
      return { id, contents, entered, payment };
    },
    loading: '保存中...',
    check: '请到“订单”核对',
    stays: true,
    tell: (_, order: MadeOrder) => setMade(order),
    next(typed, order) {
      if (typed.usesBalance) void pay(order);
      else setCollecting(true);
    },
  });
  const balance = useClientBalance(draft.client?.id);
  const balanceRefusal = ({ amount }: ValetDraft) =>
    balance.refusal() ?? (balance.isShortOf(Number(readSum(amount)) || 0) ? '余额不足' : undefined);

  const { send: pay } = useSend({
    send: ({ id, payment }: MadeOrder) => bookPayment({ id, ...payment }),
    loading: '操作中...',
    done: '操作成功',
    failed: ({ message }) => `${message}\n订单已提交，尚未支付，请到“订单”查看`,
    check: '请到“订单”核对是否已支付',
    next: () => {
      setCollecting(false);
      leaveWhenShown(navigation, LEAVING);
    },
  });

  const hasCode = !!draft.account?.qrcode;
  const code = useCodeOf(draft.account, isCollecting && hasCode);
  const dialog = (
    <PayQrcodeModal
      visiable={isCollecting}
      qrUrl={code}
      showQr={hasCode}
      title2={hasCode ? '' : '如需先服务后收款，可直接点击暂不收款'}
      onClose={() => {
        setCollecting(false);
        goBackIfShown(navigation);
      }}
      onConfirm={() => made && void pay(made)}
    />
  );
  return { draft, enter, submit, balance, dialog };
}
