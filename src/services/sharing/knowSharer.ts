import { unlessStale } from '../failure';
import { myShop } from '../login/session';
import { appTool } from '../publicTool/appTool';

/**
 * Waits for all that shared pages say of who shares and of his shop: a screen may
 * begin when only their ids are known.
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
