import { articlePages } from '../../shared/web-page/ownPages';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { me, myCompany, myShop } from '../../services/login/session';
import { settings } from '../../config/settings';
import { appTool } from '../../services/publicTool/appTool';
import type { Id } from '../../services/request/sent';
import { pageAddress } from '../../services/sharing/pageAddress';

/** The hosted page of an article, which is also what gets shared. */
export function articlePage(id: Id): string {
  const page = articlePages[globalValueConfig.debug ? 1 : 0];
  return pageAddress(`${settings.hosts.picture}${page}#/`, {
    shopCode: myShop().id,
    articleId: id,
    userId: me().id,
    companyId: myCompany(),
  });
}

/** The page that tells by which app it was opened. */
export const articlePageOfApp = (id: Id): string =>
  `${articlePage(id)}&isHvr=${appTool.isHvRApp()}`;
