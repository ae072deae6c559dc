import type { ShopInfo } from '../login/loginRecord';
import type { Navigation } from '../navigation/navigation';
import { appTool } from '../publicTool/appTool';
import { told } from '../feedback/tellFailure';

interface Ways {
  /** In hosts that can open and share the mini program. */
  miniProgram: (shop: ShopInfo) => Promise<unknown>;
  /** In all others, which share a page that leads there. */
  page: (shop: ShopInfo) => Promise<unknown>;
}

/** Milliseconds after which a host that tells nothing can be asked again. */
const LONGEST = 2000;
/** Milliseconds that the other app takes to come to the front, once the host has told its success. */
const OPENING = 500;

const busy = new WeakSet<Navigation>();

/**
 * Takes the way that the shop's app has. A second tap meanwhile opens nothing more, and who has
 * left is not taken to another app.
 */
export async function shareByHost(navigation: Navigation, ways: Ways): Promise<void> {
  if (busy.has(navigation)) return;
  busy.add(navigation);
  await open(navigation, ways);
  setTimeout(() => busy.delete(navigation), OPENING);
}

async function open(navigation: Navigation, ways: Ways): Promise<void> {
  let shop: ShopInfo;
  try {
    [shop] = await Promise.all([appTool.getShopInfo(), appTool.getUserInfo()]);
  } catch (failure) {
    told(failure, '查询店铺详情失败,请稍后重试');
    return;
  }
  const hasMiniProgram = await appTool.isZ00001OrHVRPackage(shop.packageName).catch(() => false);
  if (!navigation.isFocused()) return;
  await Promise.race([
    // The host tells how it ends.
    (hasMiniProgram ? ways.miniProgram(shop) : ways.page(shop)).catch(() => {}),
    new Promise((resolve) => setTimeout(resolve, LONGEST)),
  ]);
}
