import { useState } from 'react';
import {
  goBackIfShown,
  isLeaving,
  leaveWhenShown,
  type Navigation,
} from '../../services/navigation';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/useSend';
import { createInsteadOrder } from './api';
import { payOrderByOffline, updatePayInfo } from '../orders/api';
import { PayQrcodeModal } from '../pieces/PayQrcodeModal';
import { orderOf, paymentOf, type ValetDraft } from './valetDraft';

/** For the message of a success, and then for the dialog to go. */
const LEAVING = 1500;

/** What an order is about, apart from its payment. */
function contentsOf(draft: ValetDraft): string {
  const { payCash: _cash, payRemark: _remark, payType: _type, ...contents } = orderOf(draft);
  return JSON.stringify(contents);
}

/** Makes the order and books its payment, each once, whatever fails in between. */
export function useValetPayment(draft: ValetDraft, navigation: Navigation) {
  /** It waits for its payment. */
  const [made, setMade] = useState<{ id: Id; contents: string }>();
  const [isCollecting, setCollecting] = useState(false);

  const { send: pay } = useSend(
    async (id: Id) => {
      await updatePayInfo({ id, ...paymentOf(draft) });
      await payOrderByOffline(id);
    },
    { loading: '操作中...', done: '操作成功' },
    () => {
      setCollecting(false);
      leaveWhenShown(navigation, LEAVING);
    },
  );
  const { send: submit } = useSend(
    async () => {
      const contents = contentsOf(draft);
      // A payment that failed is tried again for the same order.
      if (made?.contents === contents) return made;
      const { id } = await createInsteadOrder(orderOf(draft));
      return { id, contents };
    },
    { loading: '保存中...', stays: true },
    (order) => {
      setMade(order);
      if (draft.usesBalance) void pay(order.id);
      else setCollecting(true);
    },
  );

  const code = draft.account?.qrcode;
  const dialog = (
    <PayQrcodeModal
      visiable={isCollecting}
      qrUrl={code}
      showQr={!!code}
      title2={code ? '' : '如需先服务后收款，可直接点击暂不收款'}
      onClose={() => {
        setCollecting(false);
        goBackIfShown(navigation);
      }}
      onConfirm={() => made && void pay(made.id)}
    />
  );
  return {
    /** A paid order is done: nothing more is ordered while its screen leaves. */
    submit: () => void (isLeaving(navigation) || submit()),
    dialog,
  };
}
