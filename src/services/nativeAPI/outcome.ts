import { spendTap } from '../../look/secondTap';
import { frontInstance, isOpen } from '../../look/layer/instances';
import { failureOf, silentFailure, type Failure } from '../failure';
import { MessageTips } from '../feedback/MessageTips';
import { hasChina, LONGEST_INDICATOR } from '../request/upload';
import { tellWords, told } from '../feedback/tellFailure';

/** Refuses input that the host could not use: a toast, and a failure without a reason. */
export function refuse(reason: string): Promise<never> {
  tellWords(reason);
  return Promise.reject(silentFailure());
}

const isCancelled = ({ message }: Failure) => /用户取消|操作被取消|cancel/i.test(message);

/** What comes of a page of the host, such as its camera. Who cancels there knows why nothing does. */
export function ofPage<T>(answer: Promise<T>): Promise<T> {
  spendTap();
  return answer.catch((failure: Failure) => {
    failure.isTold = isCancelled(failure);
    throw failure;
  });
}

/**
 * Tells the user how a call ended, unless he has cancelled it or closed the module since, and
 * hands its end on to the caller. A reason takes the place of the `failure`, an exception does not.
 */
export async function toastOutcome<T>(
  call: Promise<T>,
  success: string,
  failure: string,
): Promise<T> {
  spendTap();
  const instance = frontInstance();
  try {
    const result = await call;
    if (isOpen(instance)) MessageTips.showTips(success);
    return result;
  } catch (error) {
    if (!isOpen(instance)) throw silentFailure();
    const thrown = failureOf(error);
    if (isCancelled(thrown)) thrown.isTold = true;
    else told(thrown, hasChina(thrown.message) ? thrown.message : failure);
    throw thrown;
  }
}

/** As `toastOutcome`, with a loading indicator until then. */
export function loadOutcome<T>(
  loading: string,
  call: () => Promise<T>,
  success: string,
  failure: string,
): Promise<T> {
  const endLoading = MessageTips.showLoading(loading, LONGEST_INDICATOR);
  return toastOutcome(call().finally(endLoading), success, failure);
}
