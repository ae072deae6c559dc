import { Platform } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import { appConfig, AppConfigNameEnum } from '../../config/appConfig';
import { Failure, failureOf, unlessStale } from '../failure';
import { globalValueConfig } from '../login/globalValueConfig';
import { isSame } from '../values/isSame';
import { keepUser } from '../login/loginStorage';
import { equalsCode } from '../values/companyCodes';
import { settings } from '../../config/settings';
import { ask } from '../request/request';
import type { ShopInfo } from '../login/loginRecord';
import { askedOnce, learn, myShop, ofLogin } from '../login/session';

/** Answer about the shop's own app, where it has one. */
interface PackInfo {
  applicationId?: string;
  wxAppId?: string;
  androidIconUrlList?: { imageUrl?: string }[];
}

const randomly = () => ({ random: Math.random() });

const UNKNOWN = '查询店铺详情失败,请稍后重试';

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
  if (id.includes('wx')) learn({ wxAppId: pack.wxAppId ?? '' });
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
    const pack = await ask<PackInfo | null>('/cor/crmpackinforel/query', randomly());
    if (pack) return withOwnApp(shop, pack);
  } catch (thrown) {
    const failure = failureOf(thrown);
    const known = withHostApp(shop);
    if (known && !failure.isStale) return known;
    throw failure;
  }
  const known = withHostApp(shop);
  if (known) return known;
  throw new Failure(UNKNOWN, { published: shop });
}

const customerApp = ofLogin(() => ({ isKnown: false }));

/** The customers' mini program, to which screens share. What the company does not name stays as set. */
export const loadCustomerApp = askedOnce(async (): Promise<void> => {
  const app = customerApp();
  const answer = await ask<{ appId?: string; originalId?: string } | null>(
    '/b/wechatconf/queryCustomerWechatConf',
  );
  if (answer?.appId) learn({ cmpAppId: answer.appId });
  if (answer?.originalId) learn({ cmpUserName: answer.originalId });
  app.isKnown = true;
});

/** Comes before what names that app: the host may open a screen before it is known. */
export async function awaitCustomerApp(): Promise<void> {
  if (!customerApp().isKnown) await loadCustomerApp().catch(unlessStale(() => {}));
}

/** Whether a company's new contracts are those of workers. */
export const contractsWithWorkers = (companyId?: string): boolean =>
  settings.workerContractCompanies.some((code) => equalsCode(companyId, code));

const findShop = askedOnce(async () => {
  const found = await ask<ShopInfo | null>('/b/shop/query', randomly());
  if (!found) throw new Failure(UNKNOWN, { published: found });
  // Holds before the package is known.
  learn({
    shopCode: myShop().id || found.id || '',
    needAuntContract: contractsWithWorkers(found.companyId),
  });
  const shopInfo = await withPackage(found);
  learn({ shopInfo });
  return shopInfo;
});

/** The current shop, asked for once per login. */
export async function getShopInfo(): Promise<ShopInfo> {
  const { shopInfo } = globalValueConfig;
  return shopInfo?.id ? shopInfo : findShop();
}

/** What the user has changed of his own shop holds at once, not only from the next login on. */
export function keepOwnShop(
  saved: Pick<ShopInfo, 'id' | 'logoUrl'> & { name?: string | null },
): void {
  const { shopInfo } = globalValueConfig;
  if (!isSame(saved.id, shopInfo?.id)) return;
  const name = saved.name === undefined ? myShop().name : (saved.name ?? '');
  learn({ shopInfo: { ...shopInfo, ...saved, name } });
  keepUser({ shopName: name });
}
