import { Platform } from 'react-native';
import { appConfig } from '../../src/config/appConfig';
import { globalValueConfig } from '../../src/services/login/globalValueConfig';
import { initialConfig } from '../../src/services/request/defaultConfig';
import { beginLogin, endLogin } from '../../src/services/login/session';
import { createBackend, type Backend } from '../backend/server';
import { fetchFrom } from '../backend/fetch';
import { forgetDeviceMemory } from './deviceMemory';
import { bundleId, phone, productPackage, type PhoneOptions, type PhoneOS } from './phone';

const appDefaults = { ...appConfig };
const valueDefaults = { ...globalValueConfig };

/**
 * Gives a test its own phone and back end: fresh storage, host and
 * configuration. The host has already told its version and package, and requests
 * carry its token.
 */
export function startPhone(os: PhoneOS, options: Partial<PhoneOptions> = {}): Backend {
  phone.reset({ os, ...options });
  phone.clock = os === 'android' ? 30 : 0;
  forgetDeviceMemory();
  Object.defineProperty(Platform, 'OS', { configurable: true, get: () => phone.os });
  Platform.select = (choice: Record<string, unknown>) =>
    (phone.os in choice ? choice[phone.os] : (choice.native ?? choice.default)) as never;
  endLogin();
  Object.assign(appConfig, appDefaults, { appVersion: phone.version });
  Object.assign(globalValueConfig, valueDefaults, {
    currentEnvAppPackage: bundleId(),
    defaultHvrPackageName: productPackage(),
  });
  const { apiHost, mapApiKey } = valueDefaults;
  initialConfig({ apiHost, mapApiKey });
  beginLogin({ token: phone.token });
  const backend = createBackend();
  globalThis.fetch = fetchFrom(backend);
  appConfig.publicKey = backend.publicKey;
  return backend;
}
