import { Failure } from './failure';
import { isSameRecord } from './isSameRecord';
import { refetchAll } from './request/changes';

/**
 * Reads a record once more before money or people in it are overwritten, for the colleague who was
 * faster than the user. Where the part that counts is no longer as he has seen it, nothing goes
 * out: he is told, and the screen shows how things stand now.
 *
 *     send: async () => {
 *       await stillAs(order, () => queryOrder(id), ({ payState }) => payState, '订单已由同事收款');
 *       await bookPayment(payment);
 *     }
 */
export async function stillAs<Value extends object>(
  shown: Value | null | undefined,
  ask: () => Promise<Value | null | undefined>,
  part: (value: Value) => unknown,
  changed: string | ((now: Value) => string),
): Promise<void> {
  const nothing = {} as Value;
  const now = (await ask()) ?? nothing;
  if (isSameRecord(part(shown ?? nothing), part(now))) return;
  refetchAll();
  throw new Failure(typeof changed === 'string' ? changed : changed(now), { saysWhy: true });
}
