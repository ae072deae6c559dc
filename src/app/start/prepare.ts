import { Platform } from 'react-native';
import { appConfig, dropCompanyApps } from '../../config/appConfig';
import { globalValueConfig } from '../../services/globalValueConfig';
import { isSame } from '../../services/isSame';
import { clearLoginInfo, dropCachesOfAnother } from '../../services/loginStorage';
import { configureRequests } from '../../services/request/defaultConfig';
import type { LaunchProperties } from './launch';

function copyAppConfig(launch: LaunchProperties) {
  const given = launch.appConfig ?? {};
  appConfig.appName = given.appName || '';
  appConfig.appConfigName = given.appConfigName || '';
  appConfig.companyId = given.companyId || globalValueConfig.userInfo?.companyId || '';
  if (given.keyId) appConfig.keyId = given.keyId;
  if (given.publicKey) appConfig.publicKey = given.publicKey;
  if (given.mainThemeColor) appConfig.mainThemeColor = given.mainThemeColor;
}

/** One loaded module serves several openings: nothing of another account may reach this one's screens. */
function dropFormerAccount({ appConfig: given, currentUserCode, shopCode }: LaunchProperties) {
  const held = globalValueConfig.userInfo;
  if (given?.companyId && held?.companyId && given.companyId !== held.companyId) clearLoginInfo();
  if (held && !isSame(held.id, currentUserCode)) globalValueConfig.userInfo = undefined;
  if (globalValueConfig.shopInfo && !isSame(globalValueConfig.shopInfo.id, shopCode)) {
    globalValueConfig.shopInfo = undefined;
    dropCompanyApps();
  }
}

/**
 * Takes over what the host launched with, before the first screen is drawn: a
 * screen's first request must not go out with the last opening's login.
 * Running it twice does no harm.
 */
export function takeOverLaunch(launch: LaunchProperties): void {
  if (Platform.OS === 'android') {
    dropFormerAccount(launch);
    dropCachesOfAnother({ id: launch.currentUserCode }).catch(() => {});
    copyAppConfig(launch);
    globalValueConfig.userInfo = {
      ...globalValueConfig.userInfo,
      id: launch.currentUserCode || '',
      name: launch.currentUserName || '',
      auntCallName: launch.auntCallName || '',
    };
    globalValueConfig.shopCode = launch.shopCode || '';
    globalValueConfig.token = launch.token || '';
    configureRequests(launch.token);
    return;
  }
  copyAppConfig(launch);
  // `Home` is drawn at once with a launch token, before the stored login is read.
  if (launch.token) {
    globalValueConfig.token = launch.token;
    configureRequests(launch.token);
  }
}
