import { forHosts } from './forHosts';
import { MessageTips } from '../services/feedback/MessageTips';
import {
  PAYMENT_FAILED,
  payPrepared,
  preparePayment,
  type Payer,
} from '../services/payment/payment';
import type { Id } from '../services/request/sent';
import { told } from '../services/feedback/tellFailure';

/** Pays an existing order through WeChat, with toasts that tell how it ended. Screens buy by `usePurchase`. */
export const orderPayAction = forHosts(async (navigation: Payer, orderId: Id): Promise<string> => {
  const payment = await preparePayment(orderId, navigation);
  try {
    await payPrepared(navigation, orderId, payment);
  } catch (failure) {
    throw told(failure, PAYMENT_FAILED);
  }
  MessageTips.showTips('支付成功');
  return '支付成功';
});
