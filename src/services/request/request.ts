import { Platform } from 'react-native';
import { failureOf, unlessStale } from '../failure';
import { hostOperation } from '../hostCall';
import { buildUrl, getParamsArray, type Address } from './address';
import { fetchJson, refusal } from './envelope';
import { noteRequest } from './changes';
import { urlOf } from './operations';
import { createExchange, type Method } from './exchange';
import { takeHostToken } from './hostToken';
import { logExchange } from './httpLog';
import { createUpload } from './upload';
import { isTokenSure, myToken } from '../session';

export type { Address } from './address';
export type { ResponseEnvelope } from './envelope';

const { requestTask, post, get } = createExchange(logExchange);

/**
 * The Android host preloads the module before the user has logged in, and renews
 * a login that has expired: it may be known to the host alone.
 */
export async function fetchMissingToken(): Promise<void> {
  const isKnown = Platform.OS !== 'android' || isTokenSure();
  if (isKnown || !hostOperation('base', 'getUserInfo')) return;
  await takeHostToken().catch(
    unlessStale((failure) => {
      if (!myToken()) throw failure;
    }),
  );
  if (myToken()) return;
  throw refusal({ msg: '当前登录凭证已经失效请退出重新登录', rescode: 404 }, false);
}

async function noted<T>(
  method: Method,
  address: Address,
  params: object | null | undefined,
  send: () => Promise<T>,
): Promise<T> {
  // Before the first wait, while it is known who asks.
  const tellEnd = noteRequest(method, urlOf(address), params);
  try {
    const answer = await send();
    tellEnd();
    return answer;
  } catch (failure) {
    tellEnd(failureOf(failure));
    throw failure;
  }
}

const checkToken = <T = unknown>(
  method: Method,
  address: Address,
  params?: object | null,
  showLoading?: boolean,
  unwrap?: boolean,
): Promise<T> =>
  noted(method, address, params, async () => {
    await fetchMissingToken();
    return requestTask<T>(address, method, params, showLoading, unwrap);
  });

const checked =
  (method: Method) =>
  <T = unknown>(
    address: Address,
    params?: object | null,
    showLoading?: boolean,
    unwrap?: boolean,
  ): Promise<T> =>
    checkToken<T>(method, address, params, showLoading, unwrap);

/**
 * The client of the back end's JSON API. `post` and `get` take an address,
 * parameters, whether to show the loading indicator and failures (false), and
 * whether to unwrap the envelope (true); they reject with a `Failure`.
 */
export const request = {
  buildUrl,
  getParamsArray,
  http: fetchJson,
  requestTask,
  checkToken,
  post: checked('POST'),
  /** For screens that run before there is a login. */
  postNotToken: <T = unknown>(
    address: Address,
    params?: object | null,
    showLoading?: boolean,
    unwrap?: boolean,
  ): Promise<T> =>
    noted('POST', address, params, () => post<T>(address, params, showLoading, unwrap)),
  get: checked('GET'),
  getNotToken: get,
  ...createUpload(),
};
