import { Failure } from '../failure';
import { whileItHolds } from '../login/session';
import { NETWORK_FAILURE, type ResponseEnvelope } from './envelope';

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

/** Calls a request off, by its signal, when it takes longer than so many milliseconds. Without a limit the request may take its time. */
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
