import { Platform } from 'react-native';
import { globalValueConfig } from '../services/config/globalValueConfig';
import { getLoginInfo } from '../services/loginStorage';
import type { Id } from '../services/request/sent';

/** Whose orders are the user's own. On iOS the host may have told the token alone. */
export async function currentUserId(): Promise<Id | undefined> {
  const held = globalValueConfig.userInfo?.id;
  if (held || Platform.OS !== 'ios') return held;
  return (await getLoginInfo()).user?.id;
}
