import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_QueryCredit = {
  queryCredit: 'queryCredit',
  queryResult: 'queryResult',
  creditEnquiry: 'creditEnquiry',
  queryRecord: 'queryRecord',
  creditQueryResults: 'creditQueryResults',
} as const;

export const HTTP_QueryCredit = {
  queryResPackAndBalance: 'queryResPackAndBalance',
  queryReportPageList: 'queryReportPageList',
  queryReport: 'queryReport',
  createResource: 'createResource',
  create: 'create',
  integralExchange: 'integralExchange',
  queryCreditReport: 'queryCreditReport',
} as const;

export const URLConfig_QueryCredit: URLConfigEntry[] = [
  {
    name: HTTP_QueryCredit.queryResPackAndBalance,
    config: {
      route: TRouterNameEnum_QueryCredit.creditEnquiry,
      desc: '查询剩余免费查询次数',
      url: '/b/resourceCenter/queryResPackAndBalance',
    },
  },
  {
    name: HTTP_QueryCredit.queryReportPageList,
    config: {
      route: TRouterNameEnum_QueryCredit.queryRecord,
      desc: '查询查询报告列表（带分页）',
      url: '/b/report/queryPageList',
    },
  },
  {
    name: HTTP_QueryCredit.queryReport,
    config: {
      route: TRouterNameEnum_QueryCredit.queryRecord,
      desc: '查询报告返回数据',
      url: '/b/report/query',
    },
  },
  {
    name: HTTP_QueryCredit.createResource,
    config: {
      route: TRouterNameEnum_QueryCredit.creditEnquiry,
      desc: '商户下单购买资源类商品',
      url: '/b/order/createResource',
    },
  },
  {
    name: HTTP_QueryCredit.create,
    config: {
      route: TRouterNameEnum_QueryCredit.creditEnquiry,
      desc: '新增查询报告',
      url: '/b/report/create',
    },
  },
  {
    name: HTTP_QueryCredit.integralExchange,
    config: {
      route: TRouterNameEnum_QueryCredit.creditEnquiry,
      desc: '积分兑换查询报告',
      url: '/b/report/integralExchange',
    },
  },
  {
    name: HTTP_QueryCredit.queryCreditReport,
    config: {
      route: TRouterNameEnum_QueryCredit.queryRecord,
      desc: '查询征信报告',
      url: '/b/report/query',
    },
  },
];

declare module '../../services/routeGroup' {
  interface RouteParams {
    queryCredit: {
      cardNo?: string | null;
      auntName?: string | null;
      mobile?: string | null;
      auntHeadPhoto?: string;
      auntId?: Id;
      callBack?: () => void;
      fromSignInCenter?: boolean;
    };
    /** A report's code or an ID number: callers give one of the two. */
    queryResult: { tradeNo?: string; cardNo?: string };
    creditEnquiry: { callBack?: () => void } | undefined;
    queryRecord: undefined;
    creditQueryResults: {
      code: string;
      auntName?: string;
      cardNo?: string;
      callBack?: () => void;
    };
  }
}
