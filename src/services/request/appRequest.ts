import { tellHost } from '../host/hostCall';
import { maskText } from '../values/mask';
import { buildUrl, getParamsArray } from './address';
import { fetchJson } from './fetchRecord';
import { createExchange } from './exchange';
import { getFileType } from './fileType';
import { createUpload, type UploadExchange } from './upload';

function logUpload({ url, headers, fields, answer }: UploadExchange): void {
  const sent = JSON.stringify({ method: 'POST', headers, body: fields });
  const text = maskText(`访问接口:UPLOAD==>${url}请求头${sent}响应数据${JSON.stringify(answer)}`);
  tellHost('extra', 'logRecord', { log: text });
  if (answer.rescode !== 200) {
    tellHost('extra', 'recordError', { errorInfo: text, showDialog: false });
  }
}

/**
 * The client of the native facade: it never asks the host for a login, and
 * tells the host's log of uploads instead of requests.
 */
export const appRequest = {
  buildUrl,
  getParamsArray,
  http: fetchJson,
  ...createExchange(),
  ...createUpload(logUpload),
  getFileType,
};
