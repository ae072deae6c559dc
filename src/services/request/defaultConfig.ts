import { globalValueConfig } from '../login/globalValueConfig';
import { myToken, takeToken } from '../login/session';

/** Header name to text. A header without a value is not sent. */
export type HeaderRecord = Record<string, string | undefined>;

export interface RequestConfig {
  /** Put before every relative path. */
  apiHost: string;
  /** Headers of every POST and GET after the fixed ones; `Authorization` is the bare login token. */
  defaultReqHeader: HeaderRecord;
  uploadReqHeader: HeaderRecord;
  /** The map provider's web-service key. */
  mapApiKey: string;
}

/** The login is always the present one. */
const withLogin = (headers: HeaderRecord): HeaderRecord =>
  Object.defineProperty({ ...headers }, 'Authorization', {
    enumerable: true,
    get: () => myToken() || undefined,
  });

/**
 * The request client's settings. Every change puts a new record in place of the
 * old one, so read it anew at each use and keep no reference.
 */
export let defaultConfig: RequestConfig = {
  apiHost: globalValueConfig.apiHost,
  defaultReqHeader: withLogin({ 'x-uid': '1' }),
  uploadReqHeader: withLogin({ 'x-uid': '1' }),
  mapApiKey: globalValueConfig.mapApiKey,
};

export function initialConfig(changes: Partial<RequestConfig>): void {
  const { defaultReqHeader, uploadReqHeader } = { ...defaultConfig, ...changes };
  if (defaultReqHeader.Authorization) takeToken(defaultReqHeader.Authorization);
  defaultConfig = {
    ...defaultConfig,
    ...changes,
    defaultReqHeader: withLogin(defaultReqHeader),
    uploadReqHeader: withLogin(uploadReqHeader),
  };
}
