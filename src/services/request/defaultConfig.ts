import { globalValueConfig } from '../globalValueConfig';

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

/**
 * The request client's settings. Every change puts a new record in place of the
 * old one, so read it anew at each use and keep no reference.
 */
export let defaultConfig: RequestConfig = {
  apiHost: globalValueConfig.apiHost,
  defaultReqHeader: {},
  uploadReqHeader: {},
  mapApiKey: globalValueConfig.mapApiKey,
};

export function initialConfig(changes: Partial<RequestConfig>): void {
  defaultConfig = { ...defaultConfig, ...changes };
}

/** Sends all further requests to the API host with this login, or with none. */
export function configureRequests(token?: string | null): void {
  const headers = { Authorization: token || undefined, 'x-uid': '1' };
  initialConfig({
    apiHost: globalValueConfig.apiHost,
    defaultReqHeader: headers,
    uploadReqHeader: { ...headers },
    mapApiKey: globalValueConfig.mapApiKey,
  });
}
