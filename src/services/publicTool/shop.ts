import { Platform } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import { appConfig, AppConfigNameEnum } from '../../config/appConfig';
import { globalValueConfig, type ShopInfo } from '../globalValueConfig';
import { isSame } from '../isSame';
import { keepUser } from '../loginStorage';
import { equalsCode } from '../matching';
import { settings } from '../../config/settings';
import { askedOnce, ofPresentLogin } from '../presentLogin';
import type { Id } from '../request/sent';
import { request } from '../request/request';

/** Answer about the shop's own app, where it has one. */
interface PackInfo {
  applicationId?: string;
  wxAppId?: string;
  androidIconUrlList?: { imageUrl?: string }[];
}

const randomly = () => ({ random: Math.random() });

/** Bundle id of the running Android host, or the empty text. */
export const androidBundleId = (): string =>
  Platform.OS === 'android' ? DeviceInfo.getBundleId() || '' : '';

function withHostApp(shop: ShopInfo): ShopInfo | undefined {
  const packageName = androidBundleId();
  return packageName ? { ...shop, packageName, appLogo: shop.logoUrl } : undefined;
}

/**
 * The shop's own app. The tests for "wx" and for a package name are
 * independent: a shop whose id only names a WeChat app still gets a package.
 */
function withOwnApp(shop: ShopInfo, pack: PackInfo): ShopInfo {
  const id = pack.applicationId ?? '';
  if (id.includes('wx')) appConfig.wxAppId = pack.wxAppId ?? '';
  if (id.includes('.')) {
    const appLogo = pack.androidIconUrlList?.[0]?.imageUrl || shop.logoUrl;
    return { ...shop, packageName: id, appLogo };
  }
  return withHostApp(shop) ?? { ...shop, packageName: globalValueConfig.defaultPackageName };
}

async function withPackage(shop: ShopInfo): Promise<ShopInfo> {
  const { currentEnvAppPackage, defaultHvrPackageName } = globalValueConfig;
  if (
    equalsCode(currentEnvAppPackage, defaultHvrPackageName) ||
    appConfig.appConfigName === AppConfigNameEnum.quelo_hvr_plokz
  ) {
    return shop;
  }
  try {
    const pack = await request.post<PackInfo | null>('/cor/crmpackinforel/query', randomly());
    if (pack) return withOwnApp(shop, pack);
  } catch (failure) {
    const known = withHostApp(shop);
    if (known) return known;
    throw failure;
  }
  const known = withHostApp(shop);
  if (known) return known;
  throw shop;
}

/** The shop itself is checked apart: what it tells is kept before its package is known. */
async function loadShop(): Promise<ShopInfo> {
  const shop = await ofPresentLogin(() =>
    request.post<ShopInfo | null>('/b/shop/query', randomly()),
  );
  if (!shop) throw shop;
  globalValueConfig.needAuntContract = settings.workerContractCompanies.some((code) =>
    equalsCode(shop.companyId, code),
  );
  if (!globalValueConfig.shopCode) globalValueConfig.shopCode = shop.id ?? '';
  return withPackage(shop);
}

/** The customers' mini program, to which screens share. What the company does not name stays as set. */
export const loadCustomerApp = askedOnce(async (): Promise<void> => {
  const answer = await ofPresentLogin(() =>
    request.post<{ appId?: string; originalId?: string } | null>(
      '/b/wechatconf/queryCustomerWechatConf',
    ),
  );
  if (answer?.appId) appConfig.cmpAppId = answer.appId;
  if (answer?.originalId) appConfig.cmpUserName = answer.originalId;
});

const findShop = askedOnce(async () => {
  const shop = await ofPresentLogin(loadShop);
  globalValueConfig.shopInfo = shop;
  return shop;
});

/** The current shop, asked for once per login. */
export async function getShopInfo(): Promise<ShopInfo> {
  const held = globalValueConfig.shopInfo;
  return held?.id ? held : findShop();
}

/** What the user has changed of his own shop holds at once, not only from the next login on. */
export function keepOwnShop(saved: { id?: Id; name?: string | null }): void {
  const { shopInfo } = globalValueConfig;
  if (!isSame(saved.id, shopInfo?.id)) return;
  const name = saved.name ?? '';
  globalValueConfig.shopInfo = { ...shopInfo, ...saved, name };
  keepUser({ shopName: name });
}
