import { unlessStale } from './failure';
import { myShop } from './session';
import { appTool } from './publicTool/appTool';

/**
 * Waits for who shares and for his shop, which the addresses of shared pages
 * name: a host may open a screen before they are known.
 */
export async function knowSharer(): Promise<void> {
  const shop = appTool.getShopInfo().catch(
    unlessStale((failure) => {
      // The shop's code is known before its app, and will do.
      if (!myShop().id) throw failure;
    }),
  );
  await Promise.all([appTool.getUserInfo(), shop]);
}
