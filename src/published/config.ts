/** The configuration in one piece, for the hosts' other modules. This one imports the files themselves. */
export { appConfig, AppConfigNameEnum } from '../config/appConfig';
export { globalValueConfig } from '../services/login/globalValueConfig';
export { navigationRef, getRootState } from '../services/navigation/navigationRef';
export { getAuntCallName } from '../services/login/auntCallName';
export { getUrl } from './urlRegistry';
export { customCertificateConfig, getSpShareEnv } from '../services/certificateConfig';
