import type { Id } from '../../services/request/sent';
import { urlRow } from '../../services/urlTable';

export const TRouterNameEnum_QueryCredit = {
  queryCredit: 'queryCredit',
  queryResult: 'queryResult',
  creditEnquiry: 'creditEnquiry',
  queryRecord: 'queryRecord',
  creditQueryResults: 'creditQueryResults',
} as const;

export const URLConfig_QueryCredit = [
  urlRow(
    'queryResPackAndBalance',
    '/b/resourceCenter/queryResPackAndBalance',
    '查询剩余免费查询次数',
    'creditEnquiry',
  ),
  urlRow(
    'queryReportPageList',
    '/b/report/queryPageList',
    '查询查询报告列表（带分页）',
    'queryRecord',
  ),
  urlRow('queryReport', '/b/report/query', '查询报告返回数据', 'queryRecord'),
  urlRow('createResource', '/b/order/createResource', '商户下单购买资源类商品', 'creditEnquiry'),
  urlRow('create', '/b/report/create', '新增查询报告', 'creditEnquiry'),
  urlRow('integralExchange', '/b/report/integralExchange', '积分兑换查询报告', 'creditEnquiry'),
  urlRow('queryCreditReport', '/b/report/query', '查询征信报告', 'queryRecord'),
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
