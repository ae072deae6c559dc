import { globalValueConfig } from '../globalValueConfig';
import { message } from '../eventChannel';
import { callHost } from '../hostCall';
import { initialConfig } from './defaultConfig';

/**
 * Takes over the login that the Android host holds, and says so on the event
 * channel ("hostToken"): the root loads the user and the shop anew for it,
 * whoever asked. Gives nothing when nobody is signed in.
 */
export async function takeHostToken(): Promise<string | undefined> {
  const token = (await callHost<{ token?: string } | null>('base', 'getUserInfo'))?.token;
  if (!token) return undefined;
  const headers = { Authorization: token };
  globalValueConfig.token = token;
  initialConfig({ defaultReqHeader: headers, uploadReqHeader: { ...headers } });
  message.publish('hostToken', token);
  return token;
}
