import { unlessStale } from '../failure';
import { me, myShop } from '../login/session';
import { getShopInfo } from '../publicTool/shop';
import { readMe } from '../staff';

/**
 * Waits for all that shared pages say of who shares and of his shop: a screen may begin when
 * only their ids are known, and a colleague may have moved him to another shop since.
 */
export async function knowSharer(): Promise<void> {
  await readMe().catch(
    unlessStale((failure) => {
      if (!me().companyName) throw failure;
    }),
  );
  await getShopInfo().catch(
    unlessStale((failure) => {
      // The shop's code is known before its app, and will do.
      if (!myShop().id) throw failure;
    }),
  );
}
