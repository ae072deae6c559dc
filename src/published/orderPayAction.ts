import { MessageTips } from '../services/MessageTips';
import { payByWechat, PAYMENT_FAILED, type Payer } from '../services/payment';
import type { Id } from '../services/request/sent';

/** Pays an existing order through WeChat, with toasts that tell how it ended. Screens buy by `usePurchase`. */
export async function orderPayAction(navigation: Payer, orderId: Id): Promise<string> {
  await payByWechat(navigation, orderId, (isPaid) =>
    MessageTips.showTips(isPaid ? '支付成功' : PAYMENT_FAILED),
  );
  return '支付成功';
}
