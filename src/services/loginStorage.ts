import { Platform } from 'react-native';
import { appConfig, dropCompanyApps } from '../config/appConfig';
import { globalValueConfig, type UserInfo } from './globalValueConfig';
import { equalsCode } from './matching';
import { settings } from '../config/settings';
import { deviceStorage, secureStorage } from './deviceStorage';
import { tellHost } from './hostCall';
import { isSame } from './isSame';
import type { Id } from './request/sent';
import { configureRequests } from './request/defaultConfig';

type ImAccount = Record<string, unknown>;

export interface LoginInfo {
  /** The bare token, as the `Authorization` header takes it. */
  token: string;
  user: UserInfo;
  /** Instant-messaging account: kept, never read. */
  yxUser?: ImAccount | null;
}

export interface StoredLoginInfo {
  tokenStr: string | null;
  /** "true" once the guide pages were seen. */
  launchStr: string | null;
  user: UserInfo | null;
  yxUser: ImAccount | null;
}

const { storageKey, userCacheKey } = globalValueConfig;
const { userInfoStorageKey, tokenStorageKey, imAccountStorageKey, launchStorageKey } = storageKey;

const hold = (values: Partial<typeof globalValueConfig>) =>
  Object.assign(globalValueConfig, values);

/** Storage that fails leaves the login in memory: it then lasts until the module ends. */
const later = (...steps: Promise<unknown>[]) => void Promise.allSettled(steps);

/** The stored record goes without the token, which only the keychain holds. */
function storeUser(user: UserInfo): Promise<void> {
  return deviceStorage.set(userInfoStorageKey, JSON.stringify({ ...user, token: undefined }));
}

const dropUserCaches = () => Promise.all(Object.values(userCacheKey).map(deviceStorage.remove));

/** What the device keeps for another user goes, before a screen can read it. */
export const dropCachesOfAnother = ({ id }: UserInfo, ofUnknown = false): Promise<void> =>
  deviceStorage.removeIf(Object.values(userCacheKey), userInfoStorageKey, (text) => {
    const former = JSON.parse(text ?? '{}');
    return former.id === undefined ? ofUnknown : !isSame(former.id, id);
  });

/** Makes a login the current one, in memory, for the request client and on the device. */
export function saveLoginInfo({ token, user, yxUser }: LoginInfo): void {
  const shopCode = user.shopId || '';
  const former = globalValueConfig.userInfo;
  const isOther = (known?: Id | null, present?: Id | null) => !!known && !isSame(known, present);
  if (isOther(former?.companyId, user.companyId) || isOther(former?.shopId, user.shopId)) {
    dropCompanyApps();
  }
  if (!isSame(globalValueConfig.shopInfo?.id, shopCode)) globalValueConfig.shopInfo = undefined;
  hold({ token, userInfo: user, yxUser, shopCode });
  configureRequests(token);
  // Its own pages are about the same user.
  if (Platform.OS === 'ios') tellHost('base', 'saveUserInfo', { ...user, token });
  later(
    dropCachesOfAnother(user, true),
    storeUser(user),
    token ? secureStorage.set(tokenStorageKey, token) : secureStorage.remove(tokenStorageKey),
    deviceStorage.remove(tokenStorageKey),
  );
  if (yxUser) {
    later(
      secureStorage.set(imAccountStorageKey, JSON.stringify(yxUser)),
      deviceStorage.remove(imAccountStorageKey),
    );
  }
}

/** What the user has changed of himself holds at once: shares and posters name him by it. */
export function keepUser(changes: UserInfo): void {
  const { userInfo, token = '' } = globalValueConfig;
  // A record that is not known in full is still asked for.
  if (userInfo?.companyName) saveLoginInfo({ token, user: { ...userInfo, ...changes } });
}

/** Earlier versions kept secrets in the plain storage: they move to the keychain on the first start. */
async function readSecret(key: string): Promise<string | null> {
  const secret = await secureStorage.get(key);
  const plain = secret ? null : await deviceStorage.get(key);
  if (!plain) return secret;
  const moved = secureStorage.set(key, plain);
  later(moved.then(() => deviceStorage.remove(key)));
  return plain;
}

async function readStored(): Promise<StoredLoginInfo> {
  const userText = await deviceStorage.get(userInfoStorageKey);
  // The keychain of iOS outlives the app: a secret without its user is from before a new installation.
  const tokenStr = userText ? await readSecret(tokenStorageKey) : null;
  const yxText = userText ? await readSecret(imAccountStorageKey) : null;
  const launchStr = await deviceStorage.get(launchStorageKey);
  const user: UserInfo | null = userText ? JSON.parse(userText) : null;
  if (user?.token) later(storeUser(user));
  return {
    tokenStr,
    launchStr,
    user: user && { ...user, token: tokenStr ?? undefined },
    yxUser: yxText ? JSON.parse(yxText) : null,
  };
}

/**
 * Restores the stored login. Storage that cannot be read changes nothing and
 * gives nothing. Where the host has launched with another login, that one stands,
 * and the stored one ends: two of them would be mixed in one opening.
 */
export async function getLoginInfo(): Promise<StoredLoginInfo> {
  try {
    const stored = await readStored();
    const { tokenStr, launchStr, user, yxUser } = stored;
    const launched = globalValueConfig.token;
    if (launched && tokenStr && launched !== tokenStr) {
      clearLoginInfo();
      hold({ token: launched });
      configureRequests(launched);
      return { tokenStr: null, launchStr, user: null, yxUser: null };
    }
    hold({
      token: tokenStr || globalValueConfig.token || undefined,
      userInfo: user ?? undefined,
      yxUser: yxUser ?? undefined,
      launch: launchStr ?? undefined,
      shopCode: user?.shopId || '',
    });
    configureRequests(tokenStr);
    return stored;
  } catch {
    return { tokenStr: null, launchStr: null, user: null, yxUser: null };
  }
}

/** Ends the login everywhere. The guide pages stay seen, and the last phone number stays typed. */
export function clearLoginInfo(): void {
  hold({
    token: undefined,
    userInfo: undefined,
    shopCode: '',
    shopInfo: undefined,
  });
  dropCompanyApps();
  if (equalsCode(globalValueConfig.currentEnvAppPackage, settings.packages.productIos)) {
    appConfig.companyId = '';
  }
  const secrets = [tokenStorageKey, imAccountStorageKey];
  later(
    ...[userInfoStorageKey, ...secrets].map(deviceStorage.remove),
    ...secrets.map(secureStorage.remove),
    dropUserCaches(),
  );
  configureRequests();
}
