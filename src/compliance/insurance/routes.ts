import { urlRow } from '../../services/urlTable';
import type { InsuranceOrderRecord, PolicyPerson } from './records';

export const TRouterNameEnum_Insurance = {
  InsuranceReplaceHumanOld: 'InsuranceReplaceHumanOld',
  insurance: 'insurance',
  InsuranceAddHuman: 'InsuranceAddHuman',
  InsuranceDeleteHuman: 'InsuranceDeleteHuman',
  InsuranceReplaceHuman: 'InsuranceReplaceHuman',
  payment: 'payment',
  TextBrowsePage: 'TextBrowsePage',
  protocolList: 'protocolList',
  InsuranceOrderDetailPage: 'InsuranceOrderDetailPage',
} as const;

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

/** Hears the answer of a change of the insured people, or the failure's message. */
export type InsuredChangeCallBack = (succeeded: boolean, answerOrMessage: unknown) => void;

interface InsuranceReplaceParams {
  insuranceOrder: InsuranceOrderRecord;
  insuredInfoList: PolicyPerson[];
  callBack?: InsuredChangeCallBack;
}

interface InsuranceChangeParams {
  insurance: InsuranceOrderRecord;
  callBack?: InsuredChangeCallBack;
}

declare module '../../services/routeGroup' {
  interface RouteParams {
    InsuranceReplaceHumanOld: InsuranceReplaceParams;
    insurance: undefined;
    InsuranceAddHuman: InsuranceChangeParams;
    InsuranceDeleteHuman: InsuranceChangeParams;
    InsuranceReplaceHuman: InsuranceReplaceParams;
    payment: {
      insurance: { name?: string | null };
      unitId?: number | null;
      order: {
        /** "YYYY-MM-DD HH" */
        effectiveTime: string;
        /** `price` in fen; `mwebUrl` is the insurer's payment page. */
        insuranceWorkBo?: { price?: number | null; mwebUrl?: string | null } | null;
        insuredInfoList: { insuredName?: string | null }[];
        applicantInfo: { applicantName?: string | null };
      };
    };
    TextBrowsePage: { title: string; text: string };
    /** `applyClause` is the JSON text of a list of titles and PDF addresses. */
    protocolList: { insurance: { insuranceItem?: { applyClause?: string | null } | null } };
    InsuranceOrderDetailPage: { orderNo: string; record?: InsuranceOrderRecord };
  }
}
