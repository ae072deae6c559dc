import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../../services/globalValueConfig';
import { settings } from '../../config/settings';
import { appTool } from '../../services/publicTool/appTool';
import type { Id } from '../../services/request/sent';

/** The hosted page of an article, which is also what gets shared. */
export function articlePage(id: Id): string {
  const { debug, shopCode, userInfo } = globalValueConfig;
  const file = debug ? 'article4PelTest' : 'article4Pel';
  const query = `shopCode=${shopCode}&articleId=${id}&userId=${userInfo?.id ?? ''}&companyId=${appConfig.companyId}`;
  return `${settings.hosts.picture}/lqht/${file}.html#/?${query}`;
}

/** The page that tells by which app it was opened. */
export const articlePageOfApp = (id: Id): string =>
  `${articlePage(id)}&isHvr=${appTool.isHvRApp()}`;
