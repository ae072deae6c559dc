import AsyncStorage from '@react-native-async-storage/async-storage';
import * as Keychain from 'react-native-keychain';
import { startPhone } from '../../../simulator/phone/testPhone';
import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from './globalValueConfig';
import { deviceStorage, secureStorage } from './deviceStorage';
import {
  clearLoginInfo,
  forgetToken,
  getLoginInfo,
  saveLoginInfo,
  takeHostLogin,
  takeLaunchedLogin,
} from './loginStorage';
import { defaultConfig } from '../request/defaultConfig';
import { beginLogin, endLogin, standing } from './session';

const user = { id: 7, name: '王店长', shopId: 'S1', token: 'secret' };
const nothing = { tokenStr: null, launchStr: null, user: null, yxUser: null };
const sentToken = () => defaultConfig.defaultReqHeader.Authorization;

/** Writes to the device go on after a login was saved. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

const launch = (id: string | number, companyId = 'A') =>
  takeLaunchedLogin({ token: 'launched', userInfo: { id }, companyId, shopCode: 'S1' });

beforeEach(() => {
  startPhone('ios');
});

test('a login saved right after a logout stays, and its secrets lie in the keychain alone', async () => {
  await deviceStorage.set('launchStorageKey', 'true');
  clearLoginInfo();
  saveLoginInfo({ token: 'secret', user, yxUser: { accid: 'im' } });
  saveLoginInfo({ token: 'secret', user });
  expect(globalValueConfig).toMatchObject({ token: 'secret', userInfo: user, shopCode: 'S1' });

  endLogin();
  expect(await getLoginInfo()).toEqual({
    tokenStr: 'secret',
    launchStr: 'true',
    user,
    yxUser: { accid: 'im' },
  });
  expect(globalValueConfig).toMatchObject({ token: 'secret', userInfo: user, shopCode: 'S1' });
  expect(sentToken()).toBe('secret');
  expect(defaultConfig.uploadReqHeader).toEqual({ Authorization: 'secret', 'x-uid': '1' });
  expect(await AsyncStorage.getItem('userInfoStorageKey')).not.toContain('secret');
  expect(await AsyncStorage.getItem('tokenStorageKey')).toBeNull();
  expect(await AsyncStorage.getItem('imAccountStorageKey')).toBeNull();

  clearLoginInfo();
  expect(sentToken()).toBeUndefined();
  expect(await getLoginInfo()).toEqual({ ...nothing, launchStr: 'true' });
});

test('the token of an earlier version moves to the keychain', async () => {
  endLogin();
  await AsyncStorage.setItem('userInfoStorageKey', JSON.stringify(user));
  await AsyncStorage.setItem('tokenStorageKey', 'secret');
  expect(await getLoginInfo()).toMatchObject({ tokenStr: 'secret', user });
  expect(await secureStorage.get('tokenStorageKey')).toBe('secret');
  expect(await deviceStorage.get('tokenStorageKey')).toBeNull();
  expect(await deviceStorage.get('userInfoStorageKey')).not.toContain('secret');
});

test('what one user searched is kept for nobody else', async () => {
  const searched = () => deviceStorage.get('SearchHistoryAunt');
  saveLoginInfo({ token: 'secret', user });
  await settle();
  await deviceStorage.set('SearchHistoryAunt', '13800000001');
  saveLoginInfo({ token: 'renewed', user: { ...user, id: '7' } });
  await settle();
  expect(await searched()).toBe('13800000001');
  saveLoginInfo({ token: 'other', user: { id: 8 } });
  await settle();
  expect(await searched()).toBeNull();
});

test('secrets left by a removed installation are no login, and go', async () => {
  await secureStorage.set('tokenStorageKey', 'secret');
  await secureStorage.set('imAccountStorageKey', '{"accid":"im"}');
  expect(await getLoginInfo()).toEqual(nothing);
  await settle();
  expect(await secureStorage.get('tokenStorageKey')).toBeNull();
  expect(await secureStorage.get('imAccountStorageKey')).toBeNull();
});

test('a login that the keychain refuses leaves no former one to start with', async () => {
  saveLoginInfo({ token: 'secret', user, yxUser: { accid: 'im' } });
  await settle();
  jest.spyOn(Keychain, 'setGenericPassword').mockRejectedValueOnce(new Error('locked'));
  saveLoginInfo({ token: 'other', user: { id: 8 } });
  await settle();
  endLogin();
  expect(await getLoginInfo()).toMatchObject({ tokenStr: null, yxUser: null });

  jest.spyOn(Keychain, 'setGenericPassword').mockRejectedValueOnce(new Error('locked'));
  saveLoginInfo({ token: 'other', user: { id: 8 } });
  saveLoginInfo({ token: 'other', user: { id: 8, name: '李晓梅' } });
  await settle();
  endLogin();
  expect(await getLoginInfo()).toMatchObject({ tokenStr: 'other' });
});

test('a keychain or storage that never answers holds up nothing for long', async () => {
  jest.useFakeTimers();
  const silent = () => new Promise<never>(() => {});
  const set = jest.spyOn(Keychain, 'setGenericPassword').mockImplementationOnce(silent);
  const reset = jest.spyOn(Keychain, 'resetGenericPassword');
  saveLoginInfo({ token: 'secret', user });
  expect(await deviceStorage.get('userInfoStorageKey')).not.toBeNull();
  jest.spyOn(AsyncStorage, 'getItem').mockImplementationOnce(silent);
  const reads = Promise.allSettled([deviceStorage.get('a'), secureStorage.get('tokenStorageKey')]);
  await jest.advanceTimersByTimeAsync(10_000);
  expect((await reads).map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);
  expect(set).toHaveBeenCalledTimes(1);
  // It may be stored all the same, and would be removed behind that.
  expect(reset).not.toHaveBeenCalledWith({ service: 'tokenStorageKey' });
  jest.useRealTimers();
});

test('slow storage does not add up before the first screen', async () => {
  jest.useFakeTimers();
  const slowly = (answer: unknown) =>
    new Promise<never>((resolve) => setTimeout(resolve, 3000, answer));
  const spies = [
    jest
      .spyOn(AsyncStorage, 'getItem')
      .mockImplementation((key) => slowly(key === 'userInfoStorageKey' ? '{"id":7}' : null)),
    jest
      .spyOn(Keychain, 'getGenericPassword')
      .mockImplementation(() => slowly({ password: 'secret' })),
  ];
  endLogin();
  const onRead = jest.fn();
  void getLoginInfo().then(onRead);
  await jest.advanceTimersByTimeAsync(6000);
  spies.forEach((spy) => spy.mockRestore());
  jest.useRealTimers();
  expect(onRead).toHaveBeenCalledWith(expect.objectContaining({ tokenStr: 'secret' }));
});

test('an unreadable messaging account signs nobody out, and a refused token is forgotten', async () => {
  saveLoginInfo({ token: 'secret', user });
  await secureStorage.set('imAccountStorageKey', "{'acc");
  expect(await getLoginInfo()).toMatchObject({ tokenStr: 'secret', yxUser: null });
  forgetToken();
  await settle();
  endLogin();
  expect(await getLoginInfo()).toMatchObject({ tokenStr: null, user: { id: 7 } });
});

test('a record whose token was refused is not that of whoever the host has launched with, or tells later', async () => {
  saveLoginInfo({ token: 'secret', user });
  forgetToken();
  await settle();
  endLogin();
  beginLogin({ token: 'launched' });
  expect(await getLoginInfo()).toEqual(nothing);
  expect(globalValueConfig).toMatchObject({ token: 'launched', shopCode: '' });
  endLogin();
  await getLoginInfo();
  takeHostLogin('next');
  expect(standing()).toBe('token');
});

test.each(['{', '', 'null'])(
  'what lies beside a record that reads %j is nobody’s',
  async (text) => {
    await deviceStorage.set('userInfoStorageKey', text);
    await deviceStorage.set('SearchHistoryClue', '13900009999');
    launch('next');
    expect(await deviceStorage.get('SearchHistoryClue')).toBeNull();
  },
);

test('storage that cannot be read changes nothing', async () => {
  saveLoginInfo({ token: 'secret', user });
  jest.spyOn(Keychain, 'getGenericPassword').mockRejectedValueOnce(new Error('locked'));
  expect(await getLoginInfo()).toEqual(nothing);
  await deviceStorage.set('userInfoStorageKey', '{');
  expect(await getLoginInfo()).toEqual(nothing);
  expect(globalValueConfig.userInfo).toEqual(user);
  expect(sentToken()).toBe('secret');
});

test('nothing of one user or company is left for the next', async () => {
  const keys = Object.values(globalValueConfig.userCacheKey);
  const before = { ...appConfig };
  const apps = { cmpAppId: 'wxCompanyA', cmpUserName: 'gh_a', wxAppId: 'wxPayA' };
  for (const next of [{ id: 8, companyId: 'B', shopId: 'S1' }, undefined]) {
    saveLoginInfo({ token: 'secret', user: { ...user, companyId: 'A' } });
    await settle();
    Object.assign(appConfig, apps);
    for (const key of keys) await deviceStorage.set(key, 'of A');
    if (next) saveLoginInfo({ token: 'other', user: next });
    else clearLoginInfo();
    await settle();
    expect(await Promise.all(keys.map(deviceStorage.get))).toEqual(keys.map(() => null));
    const { cmpAppId, cmpUserName, wxAppId } = before;
    expect(appConfig).toMatchObject({ cmpAppId, cmpUserName, wxAppId });
  }
});

test("a screen that opens at once reads nothing of the former user's", async () => {
  saveLoginInfo({ token: 'secret', user });
  await deviceStorage.set('SearchHistoryClue', '13900009999');
  launch('next');
  expect(await deviceStorage.get('SearchHistoryClue')).toBeNull();
  // What the next user searches is his, though his record is not known yet.
  await deviceStorage.set('SearchHistoryClue', '李女士');
  saveLoginInfo({ token: 'launched', user: { id: 'next', companyId: 'A' } });
  expect(await deviceStorage.get('SearchHistoryClue')).toBe('李女士');
  takeLaunchedLogin({ token: '', userInfo: {} });
  expect(await deviceStorage.get('SearchHistoryClue')).toBe('李女士');
  // For another company he is another one.
  launch('next', 'B');
  expect(await deviceStorage.get('SearchHistoryClue')).toBeNull();
});

test('what was searched after a logout that was called off is kept', async () => {
  launch(7);
  clearLoginInfo();
  takeHostLogin('launched');
  await deviceStorage.set('SearchHistoryClue', '李女士');
  launch(7);
  expect(await deviceStorage.get('SearchHistoryClue')).toBe('李女士');
});

test('a launch with another login ends the stored one', async () => {
  saveLoginInfo({ token: 'stored', user });
  await settle();
  beginLogin({ token: 'launched' });
  expect(await getLoginInfo()).toMatchObject({ tokenStr: null, user: null });
  expect(globalValueConfig).toMatchObject({ token: 'launched', userInfo: {} });
  expect(globalValueConfig.userInfo?.id).toBeUndefined();
  expect(sentToken()).toBe('launched');
  await settle();
  expect(await deviceStorage.get('userInfoStorageKey')).toBeNull();
});
