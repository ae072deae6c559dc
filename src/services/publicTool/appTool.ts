import { Linking, Platform } from 'react-native';
import { appConfig } from '../../config/appConfig';
import { keepAuntCallName } from '../login/auntCallName';
import { Failure, silentFailure } from '../failure';
import { globalValueConfig } from '../login/globalValueConfig';
import { equalsCode } from '../values/companyCodes';
import { callHost, hostOperation } from '../host/hostCall';
import { hostHasPage, type NativePages, type PosterConfig } from '../nativeAPI/hostPages';
import { hostVersions } from '../nativeAPI/hostVersions';
import { MessageTips } from '../feedback/MessageTips';
import { showUploading } from '../request/showUploading';
import { native_action } from '../nativeAPI/native_action';
import type { Navigation } from '../navigation/navigation';
import { needScreen } from '../navigation/otherStack';
import { isWebAddress, storedAddress } from '../request/envelope';
import { ask, request, tell } from '../request/request';
import type { UserInfo } from '../login/loginRecord';
import { askedOnce, me } from '../login/session';
import { pageTool } from './pageTool';
import { androidBundleId, getShopInfo } from './shop';
import { readMe } from '../staff';
import { told } from '../feedback/tellFailure';
import { checkAppVersion, compareVersions, isHvRApp } from '../nativeAPI/versionGate';

/** A native page of the host that hands something back. */
async function openNativePage<Name extends keyof NativePages>(
  name: Name,
  param: Parameters<NativePages[Name]>[0],
): Promise<ReturnType<NativePages[Name]>> {
  const result = await native_action.openPage(name, param);
  if (!result) throw silentFailure();
  return result;
}

const iosBundleId = async (): Promise<string> => {
  if (!hostOperation('base', 'getDeviceInfo')) throw silentFailure();
  const device = await callHost('base', 'getDeviceInfo', {});
  if (!device) throw silentFailure();
  return device.bundleId ?? '';
};

/** The running host's package name, however this phone tells it. The configuration keeps it. */
const hostBundleId = async (): Promise<string> => {
  const name = Platform.OS === 'ios' ? await iosBundleId() : androidBundleId();
  if (!name && Platform.OS === 'android') throw silentFailure();
  globalValueConfig.currentEnvAppPackage = name;
  return name;
};

const getUserInfo = async (): Promise<UserInfo> => (me().companyName ? me() : readMe());

const getAuntCallName = askedOnce(async (): Promise<string> => {
  if (Platform.OS === 'android') return me().auntCallName ?? '';
  const { value } = await ask<{ value: string }>('/core/systemconfig/auntCallName', {});
  keepAuntCallName(value);
  return value;
});

function posterFields(config: PosterConfig): PosterConfig {
  if (checkAppVersion(hostVersions.PosterEdit.ownName) < 0)
    return { ...config, userName: config.shopName };
  // The name may hold brackets of its own.
  const line = String(config.userPhone ?? '');
  const at = line.lastIndexOf('(');
  if (at < 0) return { ...config, ...(line && { userPhone: line }) };
  return {
    ...config,
    userName: line.slice(0, at),
    userPhone: line.slice(at + 1).replace(')', ''),
  };
}

/** The signed-in user and shop, facts about the running host, uploads and the host's editors. */
export const appTool = {
  versionCompare: compareVersions,

  async checkVersion(minVersion: string): Promise<object> {
    const version = await callHost('extra', 'getVersion', {});
    if (compareVersions(version, minVersion) >= 0) return {};
    throw new Failure(`版本低于${minVersion}`, { published: { message: `版本低于${minVersion}` } });
  },

  getShopInfo,
  getUserInfo,
  getAuntCallName,

  /** Succeeds when the shop's app is the default app or the running host the product's; else fails. */
  async isZ00001OrHVRPackage(packageName?: string): Promise<true> {
    const { defaultPackageName, defaultHvrPackageName } = globalValueConfig;
    const running = await hostBundleId();
    if (equalsCode(packageName, defaultPackageName) || equalsCode(running, defaultHvrPackageName)) {
      return true;
    }
    throw silentFailure();
  },

  async uploadFile(path: string, showLoading?: boolean): Promise<string> {
    const uploading = showLoading ? showUploading() : undefined;
    try {
      const address = storedAddress(
        await request.upload(globalValueConfig.imageUpload, { paths: [path] }, false, 'code'),
      );
      uploading?.end();
      return address;
    } catch (failure) {
      if (!showLoading) throw failure;
      uploading?.end();
      throw told(failure, `上传图片失败，请稍后重试！${JSON.stringify(failure)}`);
    }
  },

  shareLaterAddIntegral: (type: number | string) => tell('/b/prizetask/share', { type }),

  queryAppConfig: <T = unknown>() => ask<T>('/b/globalconfig/query', {}),

  async addOperateStatistics(module: number, operateType: number) {
    const { id } = await getShopInfo();
    return tell('/b/operatestatistics/add', { module, operateType, shopId: id });
  },

  async posterEdit(config: PosterConfig): Promise<string | undefined> {
    if (Platform.OS !== 'android') throw silentFailure();
    return (await openNativePage('PosterEdit', posterFields(config))).value;
  },

  async selectPhoneByAndroid(): Promise<{ phone?: string; name?: string }> {
    if (Platform.OS !== 'android') throw new Failure('IOS不支持选择手机号码');
    const { value, name } = await openNativePage('SelectPhone', {});
    return { phone: value, name };
  },

  async selectNationByAndroid(): Promise<string | undefined> {
    if (Platform.OS !== 'android') throw silentFailure();
    return (await openNativePage('SelectNation', {})).value;
  },

  getWxConfigInfo() {
    const { currentEnvAppPackage, defaultPackageName } = globalValueConfig;
    if (equalsCode(currentEnvAppPackage, defaultPackageName)) {
      return { wxAppId: appConfig.orgWxAppId, wxAppSecret: appConfig.orgWxAppSecret };
    }
    if (isHvRApp()) {
      return { wxAppId: appConfig.wxAppId_hvr, wxAppSecret: appConfig.wxAppSecret_hvr };
    }
    return { wxAppId: appConfig.wxAppId, wxAppSecret: appConfig.wxAppSecret };
  },

  getCurrentEnvAppPackage: hostBundleId,
  checkAppVersion,
  isHvRApp,

  /** Succeeds with the address of the signature's picture. */
  async signature(
    navigation: Pick<Navigation, 'navigate'>,
    config: Parameters<NativePages['Signature']>[0],
  ): Promise<string> {
    if (hostHasPage(hostVersions.Signature)) {
      const { value } = await openNativePage('Signature', config);
      // Who leaves the host's page has not signed.
      if (!value) throw silentFailure();
      if (!isWebAddress(value)) throw new Failure('签名上传失败，请重新签名');
      return value;
    }
    needScreen(navigation, 'ContractSignature');
    return new Promise((resolve, reject) => {
      const callback = (address: string) => (address ? resolve(address) : reject(silentFailure()));
      pageTool.navigate(navigation, 'ContractSignature', { callback });
    });
  },

  async openWechat(): Promise<void> {
    const isInstalled = await Linking.canOpenURL('weixin://').catch(() => false);
    if (isInstalled) await Linking.openURL('weixin://').catch(() => {});
    else MessageTips.showTips('请检查微信是否安装');
  },
};
