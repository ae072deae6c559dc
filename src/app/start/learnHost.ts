import { Platform } from 'react-native';
import { appConfig } from '../../config/appConfig';
import { settings } from '../../config/settings';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { deviceInfo } from '../../services/nativeAPI/deviceInfo';
import { appTool } from '../../services/publicTool/appTool';

/** Notes which host this is, and its version: what it can do and how one pays there hang on them. */
export function learnHost(): void {
  const { productIos, productAndroid } = settings.packages;
  globalValueConfig.defaultHvrPackageName = Platform.OS === 'ios' ? productIos : productAndroid;
  if (!globalValueConfig.currentEnvAppPackage) appTool.getCurrentEnvAppPackage().catch(() => {});
  deviceInfo
    .getVersion()
    .then((version) => {
      appConfig.appVersion = version;
    })
    .catch(() => {});
}
