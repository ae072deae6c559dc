import { urlsOf, urlRow } from '../../services/navigation/urlTable';
import { sortBy, type Page } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { ShopChoice } from '../shop/shopChoice';
import type {
  AutoSignDetail,
  CompanyTemplate,
  ElecContractConfig,
  ElecPackConsumeRecord,
  QuotaPackage,
} from './records';

export const URLConfig_ContractSetup = [
  urlRow(
    'queryCompanyTemplates',
    '/b/eleccontract/queryCompanyTemplates',
    '查询公司合同设置合同模版列表',
  ),
];

const urls = urlsOf(URLConfig_ContractSetup);

/* How contracts are signed */

export const querySettings = (organizationType: number) =>
  ask<ElecContractConfig | null>('/core/systemconfig/getShopConfig', {
    organizationType,
  });

/** `signType`: 2 with real names, 1 plain archive signing. Answers with the new settings. */
export const updateSignType = (organizationType: number, signType: 1 | 2) =>
  set<ElecContractConfig>(
    '/core/systemconfig/updateShopConfig',
    { organizationType, signType },
    { needsData: true },
  );

/** Switches the SMS after the signing. */
export const updateSignNotice = (signNotice: '0' | '1') =>
  set('/b/shopContract/updateSendMessageConfig', { signNotice });

/** Lets these shops, and no others, use the company's seal and templates. */
export const grantShops = (shopInfoList: ShopChoice[]) =>
  set('/core/systemconfig/updateElecContractTplToggle', { shopInfoList }, { needsData: true });

/** Gives the page on which the company allows its seal to be set without asking. */
export const authorizeSealing = (organizationType: number) =>
  set<{ url?: string | null } | null>('/b/shopContract/signAuth', {
    organizationType,
  });

/** The company's consent to that, as it was given. */
export const querySealingConsent = (organizationType: number) =>
  ask<AutoSignDetail | null>('/b/shopContract/getAutoSignDetail', { organizationType });

/** Takes the consent back. */
export const withdrawSealing = (organizationType: number) =>
  set('/b/shopContract/removeSignAuth', { organizationType }, { needsData: true });

/** Gives the page on which the company proves who it is. */
export const queryVerificationPage = (organizationType: number) =>
  ask<{ shortLink?: string | null } | null>('/b/shopContract/getOrgAuthUrl', {
    organizationType,
  });

/** Has a seal drawn with its number (`templateId`) and name, for one way of signing. */
export const createSeal = (
  isRealName: boolean,
  seal: { templateId: string; sealName: string; organizationType: number },
) =>
  isRealName
    ? set('/b/shopContract/updateTemplate', seal)
    : change('/b/shopContract/createCommonTemplate', seal);

/* Templates */

/** Lists know them by `id`. */
export async function queryCompanyTemplates(query: {
  pageNum: number;
  pageSize: number;
  type: number;
  organizationType: number;
}) {
  const page = await ask<Page<CompanyTemplate>>(urls.queryCompanyTemplates, {
    sortInfos: sortBy('addTime'),
    ...query,
  });
  return (
    page && { ...page, dataList: page.dataList?.map((row) => ({ ...row, id: row.lqTemplateId })) }
  );
}

export const deleteTemplate = (id: Id) =>
  set('/b/eleccontract/custom/deleteTpl', { id }, { needsData: true });

/** The services for which a template can be. */
export async function queryServiceItems() {
  const page = await ask<Page<{ id: Id; name?: string | null }>>('/b/item/queryPageList', {
    cateId: 11,
    pageNum: 0,
    pageSize: 500,
    state: 1,
  });
  return page?.dataList ?? [];
}

interface TemplateEntry {
  contractName: string;
  itemIdList: Id[];
  /** The uploaded document. */
  wordUrl: string;
  organizationType: number;
}

export const createTemplate = (template: TemplateEntry) =>
  change('/b/eleccontract/custom/create', template);

export const updateTemplate = (template: TemplateEntry & { lqTemplateId: Id }) =>
  set('/b/eleccontract/custom/updateTpl', template);

/* The quota */

export const queryQuota = () =>
  ask<Sent<{ balance: number }> | null>('/b/resourceCenter/queryElecContractPackNum', {});

export const queryQuotaEntries = (query: { pageNum: number; pageSize: number }) =>
  ask<Page<ElecPackConsumeRecord>>('/b/resourceCenter/queryElecPackConsumeRecord', {
    sortInfos: sortBy('addTime'),
    ...query,
  });

export const queryQuotaPackages = () =>
  ask<QuotaPackage[] | null>('/b/resourceCenter/queryElecContractProduct', {});
