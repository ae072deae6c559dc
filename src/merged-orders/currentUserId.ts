import { appTool } from '../services/publicTool/appTool';
import { globalValueConfig } from '../services/globalValueConfig';
import type { Id } from '../services/request/sent';

/**
 * Whose orders are the user's own. A screen that the host opens first comes
 * before the user's record, which is then asked for.
 */
export const currentUserId = async (): Promise<Id | undefined> =>
  globalValueConfig.userInfo?.id ?? (await appTool.getUserInfo().catch(() => undefined))?.id;
