/*
 * Tells Android the user's token and iOS the app's version and bundle, read at each call.
 */
import type { HostModule } from '../hostModule';
import { bundleId, phone } from '../phone';

export const base: HostModule<'base'> = {
  getUserInfo: { on: 'android', run: () => ({ token: phone.token }) },
  getDeviceInfo: { on: 'ios', run: () => ({ appVersion: phone.version, bundleId: bundleId() }) },
  saveUserInfo: { on: 'ios' },
};
