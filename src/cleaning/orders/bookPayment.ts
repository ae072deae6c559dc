import { failureOf } from '../../services/failure';
import { queryPayment } from '../../services/payment/payment';
import { payOrderByOffline, updatePayInfo } from './api';
import { UNPAID } from './orderStates';
import { stillInState } from './stillInState';

type Payment = Parameters<typeof updatePayInfo>[0];

/** Stores how an order is to be paid, unless it was paid meanwhile: that payment would read otherwise then. */
export async function storePayment(payment: Payment): Promise<void> {
  await stillInState(payment.id, UNPAID);
  await updatePayInfo(payment);
}

/** Books what a client has paid for an order. A lost answer is no failure when the order turns out to be paid. */
export async function bookPayment(payment: Payment): Promise<void> {
  await storePayment(payment);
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
