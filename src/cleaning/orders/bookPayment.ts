import { failureOf } from '../../services/failure';
import { queryPayment } from '../../services/payment';
import { payOrderByOffline, updatePayInfo } from './api';

/** Books what a client has paid for an order. A lost answer is no failure when the order turns out to be paid. */
export async function bookPayment(payment: Parameters<typeof updatePayInfo>[0]): Promise<void> {
  await updatePayInfo(payment);
  try {
    await payOrderByOffline(payment.id);
  } catch (thrown) {
    const failure = failureOf(thrown);
    if (!failure.lostChange) throw failure;
    const order = await queryPayment(payment.id).catch(() => undefined);
    if (order?.isPaid) return;
    throw failure;
  }
}
