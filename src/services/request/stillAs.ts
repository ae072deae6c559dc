import { Failure, failureOf } from '../failure';
import { isSameRecord } from '../values/isSameRecord';
import { leaveWhenShown } from '../navigation/navigation';
import { refetchAll } from './changes';

/**
 * Reads a record once more before money or people in it are overwritten, for the colleague who was
 * faster than the user. Where the part that counts is no longer as he has seen it, nothing goes
 * out: he is told, and the screen shows how things stand now. What is stored already as it is to
 * be (`next`) is his own, by an earlier try whose answer was lost.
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
  next?: Value,
): Promise<void> {
  const nothing = {} as Value;
  const now = (await ask()) ?? nothing;
  const isExpected = (value: Value) => isSameRecord(part(value), part(now));
  if (isExpected(shown ?? nothing) || (next && isExpected(next))) return;
  refetchAll();
  throw new Failure(typeof changed === 'string' ? changed : changed(now), { saysWhy: true });
}

/**
 * For a form that can't be sent any more once a colleague was faster: it leads back to where that
 * shows, and nobody is asked whether he wants to lose what he typed.
 */
export const leaveIfChanged =
  (navigation: Parameters<typeof leaveWhenShown>[0]) =>
  (thrown: unknown): never => {
    if (failureOf(thrown).saysWhy) leaveWhenShown(navigation, 1500);
    throw thrown;
  };
