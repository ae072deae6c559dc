import { Platform } from 'react-native';
import { LogType } from '../enums';
import { failureOf } from '../failure';
import { hostOperation } from '../host/hostCall';
import { maskText, withoutSecretData } from '../values/mask';
import type { Exchange } from './exchange';

/** Writes an exchange to the log of the Android host, without its secrets. */
export function logExchange(exchange: Exchange): void {
  const write = Platform.OS === 'android' && hostOperation('extra', 'logRecord');
  if (!write) return;
  const { info, url, headers, params, isMap, sentAt, answer, failure } = exchange;
  const receivedAt = Date.now();
  const record = {
    route: info.route,
    desc: info.desc,
    url,
    headData: headers,
    requestData: JSON.stringify(params),
    code: answer ? answer.rescode : -1,
    responseData: JSON.stringify(
      answer ? withoutSecretData(url, answer) : { message: failureOf(failure).message },
    ),
    sentRequestAtMillis: sentAt,
    receivedResponseAtMillis: receivedAt,
    time: receivedAt - sentAt,
  };
  write({ log: maskText(JSON.stringify(record), isMap), type: LogType.HTTP }, () => {});
}
