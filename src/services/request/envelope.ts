import { frontInstance, isOpen } from '../../look/layer/instances';
import { Failure } from '../failure';
import { KitMessageTips } from '../feedback/KitMessageTips';
import { isEmpty } from '../values/checks';

export const NETWORK_FAILURE = '网络差，请稍后再试。';

/** The login token is no longer valid. */
export const LOGIN_ENDED = 202;

/** What every API of the back end answers. */
export interface ResponseEnvelope<T = unknown> {
  /** 200: success; `LOGIN_ENDED`; anything else: a failure. */
  rescode: number;
  data: T;
  /** For the user, on failure. */
  msg?: string | null;
}

/**
 * The failure that an envelope tells, shown as a toast where the caller wants feedback. Whoever has
 * asked from an instance that was closed since is told nothing of it.
 */
export function refusal(
  { msg, rescode }: Omit<ResponseEnvelope, 'data'>,
  showToast: boolean,
  asker = frontInstance(),
): Failure {
  const message = isEmpty(msg) ? NETWORK_FAILURE : msg!;
  const isUnheard = !isOpen(asker);
  const isTold = showToast && !isUnheard;
  if (isTold) KitMessageTips.showTips(message);
  return new Failure(message, { rescode, isTold, isUnheard, published: { message, rescode } });
}

/** The failure of a request to which no usable answer came. */
export const noAnswer = (showToast: boolean, asker = frontInstance()): Failure =>
  Object.assign(refusal({ rescode: 404 }, showToast, asker), { isUnanswered: true });

/** The part of an answer that was asked for. One that lacks it is a failure. */
export function given<T>(part: T | null | undefined, showToast = false): T {
  if (part) return part;
  throw refusal({ rescode: 404 }, showToast);
}

/** Of several files these many were not stored. */
export const notAllStored = (missing: number): Failure =>
  new Failure(`有${missing}个文件上传失败，请重新添加`);

export const isWebAddress = (answer: unknown): answer is string =>
  typeof answer === 'string' && /^https?:/i.test(answer);

/** The address under which an upload was stored. Any other answer is a failure. */
export const storedAddress = (answer: unknown, showToast?: boolean): string =>
  given(isWebAddress(answer) ? answer : undefined, showToast);
