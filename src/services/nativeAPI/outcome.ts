import { spendTap } from '../../look/secondTap';
import { frontInstance, isOpen } from '../../look/layer/instances';
import { silentFailure, type Failure } from '../failure';
import { MessageTips } from '../MessageTips';
import { LONGEST_INDICATOR } from '../request/upload';
import { tellWords, told } from '../tellFailure';

/** Refuses input that the host could not use: a toast, and a failure without a reason. */
export function refuse(reason: string): Promise<never> {
  tellWords(reason);
  return Promise.reject(silentFailure());
}

/** What comes of a page of the host, such as its camera. Who cancels there knows why nothing does. */
export function ofPage<T>(answer: Promise<T>): Promise<T> {
  spendTap();
  return answer.catch((failure: Failure) => {
    failure.isTold = /用户取消|操作被取消/.test(failure.message);
    throw failure;
  });
}

/**
 * Tells the user how a call ended, unless he has closed the module since, and
 * hands its end on to the caller.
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
    throw isOpen(instance) ? told(error, failure) : silentFailure();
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
