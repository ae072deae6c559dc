import { urlsOf, urlRow } from '../../services/navigation/urlTable';
import { sortBy, type Page, type SortInfo } from '../../services/request/page';
import { ask, change } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import { insuranceCaller } from '../../shared/insurance/insuranceCaller';
import type {
  InsuranceOrderRecord,
  InsurancePlan,
  InsurancePlanDetail,
  InsuredEntry,
} from './records';

export const URLConfig_Insurance = [
  urlRow('queryInsuranceList', '/b/insurance/queryGoodsList', '查询在售的保险方案', 'insurance'),
  urlRow('queryInsuranceDetail', '/b/insurance/queryGoods', '查询保险方案详情', 'insurance'),
  urlRow(
    'checkInsureCreateOrderInfo',
    '/b/insurance/checkInsureInfo',
    '保险下单信息检查',
    'insurance',
  ),
  urlRow('insuranceOrderAdd', '/b/insurance/insuranceOrderAdd', '保险下单', 'insurance'),
  urlRow('queryInsuranceOrderList', '/b/insurance/queryOrderPage', '获得保单记录列表', 'insurance'),
  urlRow(
    'queryInsuranceOrderDetail',
    '/b/insurance/queryOrderDetail4Batch',
    '获得保单记录详情',
    'InsuranceOrderDetailPage',
  ),
  urlRow(
    'queryInsuranceHelperDetail',
    '/b/insurance/queryInsuranceHelp',
    '查询保险帮助详情',
    'insurance',
  ),
  urlRow(
    'queryInsuranceHelpList',
    '/b/insurance/queryInsuranceHelpList',
    '查询保险帮助列表',
    'insurance',
  ),
  urlRow(
    'queryInsuranceStatistics',
    '/b/insurance/countStatistics',
    '查询保险统计信息',
    'insurance',
  ),
  urlRow(
    'queryInsuranceOperationLog',
    '/b/insurance/queryOrderOptlog',
    '查询保险操作记录',
    'InsuranceOrderDetailPage',
  ),
];

const urls = urlsOf(URLConfig_Insurance);

type PlanAnswer = InsurancePlan[] | { specificItemList?: InsurancePlan[] | null } | null;

/** All plans on sale, and those that are meant for this company alone. */
export async function queryPlans() {
  const answer = await ask<PlanAnswer>(urls.queryInsuranceList, {});
  return Array.isArray(answer)
    ? { plans: answer, appointed: [] }
    : { plans: [], appointed: answer?.specificItemList ?? [] };
}

export const queryPlan = (goodsId: Id) =>
  ask<InsurancePlanDetail | null>(urls.queryInsuranceDetail, {
    goodsId,
  });

export interface InsuranceOrderForm {
  goodsPriceId?: Id;
  applicantInfo: {
    role: 'company';
    applicantName: string;
    applicantCardNo: string;
    applicantMobile: string;
  };
  /** "YYYY-MM-DD HH" */
  effectiveTime: string;
  insuredInfoList: InsuredEntry[];
}

/** Tells, over the newer link, who of them is insured already. */
export const checkOrder = (form: InsuranceOrderForm) =>
  ask<Sent<{ name: string }>[] | null>(urls.checkInsureCreateOrderInfo, form);

export type PlacedOrder = Sent<{
  insuranceOrderBo: { orderNo: string };
  /** Sum in fen, and the insurer's payment page. */
  insuranceWorkBo: { price: number; mwebUrl: string };
}>;

export const placeOrder = (form: InsuranceOrderForm) =>
  change<PlacedOrder | null>(urls.insuranceOrderAdd, form);

export interface PolicyQuery {
  pageNum: number;
  pageSize: number;
  insuredNameLike: string;
  orderState: number;
  sortInfos: SortInfo[];
}

/** A row of a list, which lists know by its number. */
export type PolicyRow = InsuranceOrderRecord & { id?: string | null };

export async function queryPolicyPage(query: PolicyQuery): Promise<Page<PolicyRow>> {
  const page = await ask<Page<InsuranceOrderRecord>>(urls.queryInsuranceOrderList, {
    ...query,
    ...insuranceCaller(),
  });
  return page && { ...page, dataList: page.dataList?.map((row) => ({ ...row, id: row.orderNo })) };
}

export type PolicyCounts = Sent<{
  allCount: number;
  willExpireCount: number;
  expireCount: number;
}>;

export const countPolicies = (insuredNameLike: string) =>
  ask<PolicyCounts | null>(urls.queryInsuranceStatistics, {
    insuredNameLike,
  });

export const queryPolicy = (orderNo: string) =>
  ask<InsuranceOrderRecord | null>(urls.queryInsuranceOrderDetail, {
    orderNo,
  });

/** The same with the price for one person, which the insurer's service adds. */
export const queryPricedPolicy = (orderNo: string) =>
  ask<InsuranceOrderRecord | null>(
    `/b/insurance/queryOrderDetail4Batch?orderNo=${encodeURIComponent(orderNo)}`,
    { ...insuranceCaller(), orderNo },
  );

export type PolicyAction = Sent<{
  flowId: Id;
  bizAction: string;
  addTime: number;
  userName: string;
}>;

export const queryPolicyLog = async (orderNo: string) =>
  (
    await ask<Page<PolicyAction>>(urls.queryInsuranceOperationLog, {
      pageNum: 0,
      pageSize: 10000,
      orderNo,
      sortInfos: sortBy('addTime'),
    })
  )?.dataList ?? [];

export const addInsured = (
  orderNo: string,
  insuredInfoList: readonly object[],
  effectiveTime: string,
) => change('/b/insurance/applyAppendInsured', { insuredInfoList, effectiveTime, orderNo });

export const removeInsured = (orderNo: string, goodsNoList: string[]) =>
  change('/b/insurance/applyReduceInsured', { goodsNoList, orderNo });

/** Who takes whose place. One who stays takes her own. */
export interface Replacement {
  goodsNo: string;
  oldInsuredName: string;
  oldInsuredNo: string;
  newInsuredName: string;
  newInsuredNo: string;
}

export const replaceAll = (orderNo: string, insuredInfoList: Replacement[], changeDate: string) =>
  change('/b/insurance/batchChangeInsured', { changeDate, orderNo, insuredInfoList });

export const replaceOne = (orderNo: string, replacement: Replacement, changeDate: string) =>
  change('/b/insurance/applyChangeInsured', { ...replacement, changeDate, orderNo });

export type HelpCategory = Sent<{ id: Id; type: string }>;

export const queryHelpCategories = async () =>
  (await ask<HelpCategory[] | null>(urls.queryInsuranceHelpList, {})) ?? [];

export type HelpDocument = Sent<{ type: string; imgList: { url: string }[] }>;

export type HelpDetail = Sent<{
  imgList: { url: string }[];
  helpList: { id: Id; type: string; helpList: HelpDocument[] }[];
}>;

export const queryHelp = (id: Id) =>
  ask<HelpDetail | null>(urls.queryInsuranceHelperDetail, { id });
