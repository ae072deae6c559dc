import type { ShopInfo } from './globalValueConfig';
import { MessageTips } from './MessageTips';
import type { Navigation } from './navigation';
import { appTool } from './publicTool/appTool';

interface Ways {
  /** In hosts that can open and share the mini program. */
  miniProgram: (shop: ShopInfo) => Promise<unknown>;
  /** In all others, which share a page that leads there. */
  page: (shop: ShopInfo) => Promise<unknown>;
}

/** Takes the way that the shop's app has. Who has left meanwhile is not taken to another app. */
export async function shareByHost(navigation: Navigation, ways: Ways): Promise<void> {
  let shop: ShopInfo;
  try {
    shop = await appTool.getShopInfo();
  } catch {
    MessageTips.showTips('查询店铺详情失败,请稍后重试');
    return;
  }
  const hasMiniProgram = await appTool.isZ00001OrHVRPackage(shop.packageName).catch(() => false);
  if (!navigation.isFocused()) return;
  // The host tells how it ends.
  await (hasMiniProgram ? ways.miniProgram(shop) : ways.page(shop)).catch(() => {});
}
