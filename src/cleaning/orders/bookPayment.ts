import { queryPayment } from '../../services/payment';
import { lostChange } from '../../services/request/lostAnswers';
import { payOrderByOffline, updatePayInfo } from './api';

/** Books what a client has paid for an order. A lost answer is no failure when the order turns out to be paid. */
export async function bookPayment(payment: Parameters<typeof updatePayInfo>[0]): Promise<void> {
  await updatePayInfo(payment);
  try {
    await payOrderByOffline(payment.id);
  } catch (failure) {
    const order = lostChange(failure) && (await queryPayment(payment.id).catch(() => undefined));
    if (!order || !order.isPaid) throw failure;
  }
}
