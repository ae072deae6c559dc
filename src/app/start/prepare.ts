import { Platform } from 'react-native';
import { appConfig } from '../../config/appConfig';
import { takeLaunchedLogin } from '../../services/loginStorage';
import { getRoutes } from '../../services/navigationRef';
import { beginLogin, doubtToken, learn, me } from '../../services/session';
import type { LaunchProperties } from './launch';

function copyAppConfig({ appConfig: given = {} }: LaunchProperties) {
  appConfig.appName = given.appName || '';
  appConfig.appConfigName = given.appConfigName || '';
  if (given.keyId) appConfig.keyId = given.keyId;
  if (given.publicKey) appConfig.publicKey = given.publicKey;
  if (given.mainThemeColor) appConfig.mainThemeColor = given.mainThemeColor;
}

function launchedLogin(launch: LaunchProperties) {
  const { token, currentUserCode, currentUserName, auntCallName, shopCode } = launch;
  const companyId = launch.appConfig?.companyId || '';
  const userInfo = {
    ...(currentUserCode && { id: currentUserCode }),
    ...(currentUserName && { name: currentUserName }),
    ...(auntCallName && { auntCallName }),
  };
  return { token: token || '', userInfo, companyId, shopCode: shopCode || '' };
}

/**
 * Takes over what the host launched with, before the first screen is drawn: a
 * screen's first request must not go out with the last opening's login.
 * Running it twice does no harm.
 */
export function takeOverLaunch(launch: LaunchProperties): void {
  if (Platform.OS === 'android') {
    // Loaded ahead beside an open page, which goes on with all that it uses.
    const isAhead = !launch.token && !launch.currentUserCode && getRoutes().length > 0;
    if (isAhead) return doubtToken();
    copyAppConfig(launch);
    takeLaunchedLogin(launchedLogin(launch));
    return;
  }
  copyAppConfig(launch);
  learn({ companyId: launch.appConfig?.companyId || me().companyId || '' });
  // `Home` is drawn at once with a launch token, before the stored login is read.
  if (launch.token) beginLogin({ token: launch.token });
}
