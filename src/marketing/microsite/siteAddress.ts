import { globalValueConfig } from '../../services/login/globalValueConfig';
import type { ShopInfo } from '../../services/login/loginRecord';
import { me, myCompany, myShop } from '../../services/login/session';
import { encodedQuery } from '../../services/sharing/pageAddress';

const HOME = '#/pages/index/index';

/** The hosted site, for the app's own web view or for whom it is shared with. */
export function siteAddress(isApp: boolean): string {
  const query = encodedQuery({
    shopName: myShop().name,
    userName: me().name,
    shop: myShop().id,
    company: myCompany(),
    recommend: me().id,
    isApp: Number(isApp),
  });
  return `${globalValueConfig.h5Route.micrositePre}?${query}${HOME}`;
}

/** The site in colours and banners that are not saved yet. */
export function previewAddress(companyId = '', color = '', banner = ''): string {
  const query = encodedQuery({
    shopCode: myShop().id,
    company: companyId,
    shop: myShop().id,
    recommend: me().id,
    preview: true,
    color,
    banner,
  });
  return `${globalValueConfig.h5Route.micrositePre}?${query}${HOME}`;
}

const sharedSite = ({ id, companyId }: ShopInfo) => ({
  shopCode: myShop().id,
  company: companyId,
  shop: id,
  recommend: me().id,
});

/** What the mini program is told: too long for a code, it is stored behind a short id. */
export const miniProgramQuery = (shop: ShopInfo): string =>
  encodedQuery({
    userName: me().name,
    shopName: shop.name,
    ...sharedSite(shop),
  });

/** The same for the page that leads to the mini program. */
export const bridgeQuery = (shop: ShopInfo): string => encodedQuery(sharedSite(shop)) + HOME;
