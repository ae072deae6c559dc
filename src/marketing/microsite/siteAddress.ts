import { globalValueConfig, type ShopInfo } from '../../services/globalValueConfig';
import { encodedQuery } from '../../services/pageAddress';

const HOME = '#/pages/index/index';

/** The hosted site, for the app's own web view or for whom it is shared with. */
export function siteAddress(isApp: boolean): string {
  const { h5Route, shopInfo, shopCode, userInfo = {} } = globalValueConfig;
  const query = encodedQuery({
    shopName: shopInfo?.name,
    userName: userInfo.name,
    shop: shopCode,
    company: userInfo.companyId,
    recommend: userInfo.id,
    isApp: Number(isApp),
  });
  return `${h5Route.micrositePre}?${query}${HOME}`;
}

/** The site in colours and banners that are not saved yet. */
export function previewAddress(companyId = '', color = '', banner = ''): string {
  const { h5Route, shopCode, userInfo } = globalValueConfig;
  const query = encodedQuery({
    shopCode,
    company: companyId,
    shop: shopCode,
    recommend: userInfo?.id,
    preview: true,
    color,
    banner,
  });
  return `${h5Route.micrositePre}?${query}${HOME}`;
}

const sharedSite = ({ id, companyId }: ShopInfo) => ({
  shopCode: globalValueConfig.shopCode,
  company: companyId,
  shop: id,
  recommend: globalValueConfig.userInfo?.id,
});

/** What the mini program is told: too long for a code, it is stored behind a short id. */
export const miniProgramQuery = (shop: ShopInfo): string =>
  encodedQuery({
    userName: globalValueConfig.userInfo?.name,
    shopName: shop.name,
    ...sharedSite(shop),
  });

/** The same for the page that leads to the mini program. */
export const bridgeQuery = (shop: ShopInfo): string => encodedQuery(sharedSite(shop)) + HOME;
