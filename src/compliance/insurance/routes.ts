import type { URLConfigEntry } from '../../services/routeGroup';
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

export const HTTP_Insurance = {
  queryInsuranceList: 'queryInsuranceList',
  queryInsuranceDetail: 'queryInsuranceDetail',
  checkInsureCreateOrderInfo: 'checkInsureCreateOrderInfo',
  insuranceOrderAdd: 'insuranceOrderAdd',
  queryInsuranceOrderList: 'queryInsuranceOrderList',
  queryInsuranceOrderDetail: 'queryInsuranceOrderDetail',
  queryInsuranceHelperDetail: 'queryInsuranceHelperDetail',
  queryInsuranceHelpList: 'queryInsuranceHelpList',
  queryInsuranceStatistics: 'queryInsuranceStatistics',
  queryInsuranceOperationLog: 'queryInsuranceOperationLog',
} as const;

export const URLConfig_Insurance: URLConfigEntry[] = [
  {
    name: HTTP_Insurance.queryInsuranceList,
    config: {
      route: TRouterNameEnum_Insurance.insurance,
      desc: '查询在售的保险方案',
      url: '/b/insurance/queryGoodsList',
    },
  },
  {
    name: HTTP_Insurance.queryInsuranceDetail,
    config: {
      route: TRouterNameEnum_Insurance.insurance,
      desc: '查询保险方案详情',
      url: '/b/insurance/queryGoods',
    },
  },
  {
    name: HTTP_Insurance.checkInsureCreateOrderInfo,
    config: {
      route: TRouterNameEnum_Insurance.insurance,
      desc: '保险下单信息检查',
      url: '/b/insurance/checkInsureInfo',
    },
  },
  {
    name: HTTP_Insurance.insuranceOrderAdd,
    config: {
      route: TRouterNameEnum_Insurance.insurance,
      desc: '保险下单',
      url: '/b/insurance/insuranceOrderAdd',
    },
  },
  {
    name: HTTP_Insurance.queryInsuranceOrderList,
    config: {
      route: TRouterNameEnum_Insurance.insurance,
      desc: '获得保单记录列表',
      url: '/b/insurance/queryOrderPage',
    },
  },
  {
    name: HTTP_Insurance.queryInsuranceOrderDetail,
    config: {
      route: TRouterNameEnum_Insurance.InsuranceOrderDetailPage,
      desc: '获得保单记录详情',
      url: '/b/insurance/queryOrderDetail4Batch',
    },
  },
  {
    name: HTTP_Insurance.queryInsuranceHelperDetail,
    config: {
      route: TRouterNameEnum_Insurance.insurance,
      desc: '查询保险帮助详情',
      url: '/b/insurance/queryInsuranceHelp',
    },
  },
  {
    name: HTTP_Insurance.queryInsuranceHelpList,
    config: {
      route: TRouterNameEnum_Insurance.insurance,
      desc: '查询保险帮助列表',
      url: '/b/insurance/queryInsuranceHelpList',
    },
  },
  {
    name: HTTP_Insurance.queryInsuranceStatistics,
    config: {
      route: TRouterNameEnum_Insurance.insurance,
      desc: '查询保险统计信息',
      url: '/b/insurance/countStatistics',
    },
  },
  {
    name: HTTP_Insurance.queryInsuranceOperationLog,
    config: {
      route: TRouterNameEnum_Insurance.InsuranceOrderDetailPage,
      desc: '查询保险操作记录',
      url: '/b/insurance/queryOrderOptlog',
    },
  },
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
