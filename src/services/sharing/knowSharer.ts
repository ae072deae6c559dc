import { unlessStale } from '../failure';
import { myShop } from '../login/session';
import { appTool } from '../publicTool/appTool';
import { readMe } from '../staff';

/** Milliseconds for which a share waits for news of who shares. */
const PATIENCE = 2000;

/** A colleague may have moved the user to another shop. Where that can't be read soon, what is known will do. */
export const refreshSharer = (): Promise<unknown> =>
  Promise.race([readMe(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]).catch(
    unlessStale(() => {}),
  );

/**
 * Waits for all that shared pages say of who shares and of his shop: a screen may
 * begin when only their ids are known.
 */
export async function knowSharer(): Promise<void> {
  await refreshSharer();
  const shop = appTool.getShopInfo().catch(
    unlessStale((failure) => {
      // The shop's code is known before its app, and will do.
      if (!myShop().id) throw failure;
    }),
  );
  await Promise.all([appTool.getUserInfo(), shop]);
}
