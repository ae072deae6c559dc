import { frontInstance, isOpen } from '../../look/layer/instances';
import { Failure } from '../failure';
import { KitMessageTips } from '../KitMessageTips';
import { isEmpty } from '../checks';
import { whileItHolds } from '../session';

export const NETWORK_FAILURE = '网络差，请稍后再试。';

/** What every API of the back end answers. */
export interface ResponseEnvelope<T = unknown> {
  /** 200: success; 202: the login token is no longer valid; anything else: a failure. */
  rescode: number;
  data: T;
  /** For the user, on failure. */
  msg?: string | null;
}

/** Android's reader hands over the mark with which some servers begin a text. */
const parse = async (answer: Response) => JSON.parse((await answer.text()).replace(/^\uFEFF/, ''));

/** The parsed answer, whatever its HTTP status. */
export const fetchJson = async <T = unknown>(address: string, options?: RequestInit): Promise<T> =>
  parse(await fetch(address, options));

/** What a gateway refuses before the back end hears of it. */
const gatewayWords: Record<number, string | undefined> = {
  413: '文件过大，请压缩后再上传',
  429: '操作过于频繁，请稍后重试',
};

const originOf = (address: string) => /^\w+:\/\/[^/?#]*/.exec(address.toLowerCase())?.[0];

/** The back end's own answer. A gateway's time-out or a page of another host tells nothing of what it has done. */
async function readRecord<T>(
  address: string,
  answer: Response,
  isPlain: boolean,
): Promise<ResponseEnvelope<T>> {
  const isOwn = !answer.url || originOf(answer.url) === originOf(address);
  const record = isOwn ? await parse(answer).catch(() => undefined) : undefined;
  // The map provider and a few own addresses answer without an envelope.
  if (record?.rescode !== undefined || (isPlain && answer.ok && record instanceof Object))
    return record;
  const msg = gatewayWords[answer.status];
  if (msg) return { rescode: answer.status, msg, data: null as T };
  throw new Failure(NETWORK_FAILURE);
}

/** Milliseconds for which an answer is awaited: an Android phone would wait for ever. */
export const LONGEST = 60_000;

/** Calls a request off, by its signal, when it takes longer than so many milliseconds. Without any it may take its time. */
export async function inTime<Answer>(
  longest: number | undefined,
  ask: (signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  const patience = new AbortController();
  const timer = longest ? setTimeout(() => patience.abort(), longest) : undefined;
  try {
    return await ask(patience.signal);
  } finally {
    clearTimeout(timer);
  }
}

/** Asks the back end. Whoever asked under a login that has ended gets a stale failure. */
export const fetchRecord = <T>(
  address: string,
  options: RequestInit,
  longest?: number,
  isPlain = false,
): Promise<ResponseEnvelope<T>> =>
  whileItHolds(() =>
    inTime(longest, async (signal) =>
      readRecord(address, await fetch(address, { ...options, signal }), isPlain),
    ),
  );

/** The failure that an envelope tells, shown as a toast where the caller wants feedback. */
export function refusal(
  { msg, rescode }: Omit<ResponseEnvelope, 'data'>,
  showToast: boolean,
): Failure {
  const message = isEmpty(msg) ? NETWORK_FAILURE : msg!;
  if (showToast) KitMessageTips.showTips(message);
  return new Failure(message, { rescode, isTold: showToast, published: { message, rescode } });
}

/** The failure of a request to which no usable answer came. */
export const noAnswer = (showToast: boolean): Failure =>
  Object.assign(refusal({ rescode: 404 }, showToast), { isUnanswered: true });

/**
 * Makes the failure of a request that goes out now, and shows it as a toast where
 * the caller wants feedback and is still there.
 */
export function failuresOf(showToast: boolean) {
  const instance = frontInstance();
  return (because: (showToast: boolean) => Failure): Failure =>
    isOpen(instance) ? because(showToast) : Object.assign(because(false), { isUnheard: true });
}

/** The part of an answer that was asked for. One that lacks it is a failure. */
export function given<T>(part: T | null | undefined, showToast = false): T {
  if (part) return part;
  throw refusal({ rescode: 404 }, showToast);
}

export const isWebAddress = (answer: unknown): answer is string =>
  typeof answer === 'string' && /^https?:/i.test(answer);

/** The address under which an upload was stored. Any other answer is a failure. */
export const storedAddress = (answer: unknown, showToast?: boolean): string =>
  given(isWebAddress(answer) ? answer : undefined, showToast);
