import { messageGoto } from '../../home/messages/messageGoto';
import { buildConfig } from '../../config/buildConfig';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { settings } from '../../config/settings';
import { callHost, hostOperation } from '../../services/host/hostCall';
import { onHostEvent } from '../../services/host/hostEvents';
import { isSame } from '../../services/values/isSame';
import { getLoginInfo } from '../../services/login/loginStorage';
import { outside } from '../../services/navigation/outside';
import { http } from '../../services/request/http';
import { myToken } from '../../services/login/session';
import type { TokenRecord } from './launch';

/** Restores the stored login; a launch token stands where none is stored. */
export async function restoreLogin(): Promise<TokenRecord> {
  const { launchStr } = await getLoginInfo();
  return { token: myToken() || null, launch: launchStr };
}

/** While the running version is under store review, recharge and purchase entries are hidden. */
export async function checkStoreReview(): Promise<void> {
  if (buildConfig.debug) return;
  try {
    const address = `${settings.hosts.platform}/api/ios_review_version/${globalValueConfig.veltoConfig.pid}`;
    // The request client would drop the answer once the stored login begins, though it is about the app.
    const answer = await http<{ status?: number | string; data?: { version?: string } }>(address);
    const device = await callHost('base', 'getDeviceInfo', {});
    globalValueConfig.iosReview =
      isSame(answer.status, 1) && (device?.appVersion ?? '') === answer.data?.version;
  } catch {
    console.log('查询审核版本失败');
  }
}

const parse = (text: unknown) => (typeof text === 'string' ? JSON.parse(text) : text);

function openPushMessage(text: string) {
  try {
    const { linkPage, param } = parse(text) ?? {};
    if (linkPage && param) messageGoto(outside, linkPage, parse(param));
  } catch {
    console.log('推送消息无法读取');
  }
}

export function receivePushMessages(): () => void {
  const endListening = onHostEvent('iOSPushNotification', openPushMessage);
  // The host hands over the message that has started the app, and tells nobody who listens later.
  hostOperation('VeltoNotification', 'startReceiveNotification')?.();
  return endListening;
}
