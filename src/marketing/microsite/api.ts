import type { ShopInfo } from '../../services/login/loginRecord';
import { myCompany } from '../../services/login/session';
import { isSame } from '../../services/values/isSame';
import { given } from '../../services/request/envelope';
import { sortBy, type Page } from '../../services/request/page';
import { queryPageCode } from '../../services/publicTool/qrCodeTool';
import { ask, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { AuntRecord } from '../../shared/worker/records';
import type {
  MicrositeVisitor,
  ModuleSetting,
  ShopPicInfo,
  ShopTemplate,
  VisitCounts,
} from './records';

/* The shop */

export const queryShop = () => ask<ShopInfo | null>('/b/shop/query', {});

export const queryPicInfo = async () =>
  (await ask<ShopPicInfo | null>('/b/shop/queryPicInfo', {}, { method: 'GET' })) ?? {};

/** Changes what is given, and leaves the rest. */
export const updateShop = (fields: ShopPicInfo | { logoUrl: string }) =>
  set('/b/shop/updateShopAndMedia', fields);

/* Its site */

export const queryTemplate = async (shopId?: Id) =>
  (await ask<ShopTemplate | null>('/b/shoptemplate/query', { shopId })) ?? {};

export const saveTemplate = (template: ShopTemplate) => set('/b/shoptemplate/setting', template);

export const saveModules = (setting: ModuleSetting) =>
  set('/b/shoptemplate/secondSetting', setting);

export const saveShownTexts = (texts: Pick<ShopPicInfo, 'serviceGuarList' | 'shareWriting'>) =>
  set('/b/shoptemplate/secondThreeSetting', texts);

export const queryWorkers = async (idList: Id[]) =>
  given(
    (await ask<Page<AuntRecord>>('/c/aunt/list', { idList, companyId: myCompany() }))?.dataList,
  );

/* Its mini program */

type SiteCode = Sent<{ type: number; qrcodeUrl: string }>;
const READY = 1;

/** Picture of the code that leads to the shop's own mini program; nothing when it has none. */
export async function queryCodePicture(): Promise<string | null> {
  const code = await ask<SiteCode | null>('/b/wechatminiwxa/queryMicroStoreQrcode', {});
  if (!code?.type || !code.qrcodeUrl) return null;
  if (isSame(code.type, READY)) return code.qrcodeUrl;
  return queryPageCode(code.qrcodeUrl, 500);
}

/* Its visitors */

export const queryVisitCounts = () =>
  ask<VisitCounts | null>('/b/microwebsitevisit/queryCount', {});

export const queryVisitors = (page: { pageNum: number; pageSize: number }) =>
  ask<Page<MicrositeVisitor>>('/b/microwebsitevisit/queryPageList', {
    ...page,
    sortInfos: sortBy('addTime'),
  });
