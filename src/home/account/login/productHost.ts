import { Platform } from 'react-native';
import { globalValueConfig } from '../../../services/login/globalValueConfig';
import { equalsCode } from '../../../services/values/companyCodes';
import { settings } from '../../../config/settings';
import { appTool } from '../../../services/publicTool/appTool';

/**
 * Whether the product's own iOS app runs the module: it serves every company,
 * so a login there names none. Start-up may still be asking for the host's name.
 */
export async function runsInProductHost(): Promise<boolean> {
  if (Platform.OS !== 'ios') return false;
  const host =
    globalValueConfig.currentEnvAppPackage ||
    (await appTool.getCurrentEnvAppPackage().catch(() => ''));
  return equalsCode(host, settings.packages.productIos);
}
