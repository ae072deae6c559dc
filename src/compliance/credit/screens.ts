import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { CreditEnquiry } from './CreditEnquiry';
import { CreditQueryResults } from './CreditQueryResults';
import { QueryCredit } from './QueryCredit';
import { QueryRecord } from './QueryRecord';
import { QueryResult } from './QueryResult';
import { TRouterNameEnum_QueryCredit as Route } from './routes';

export const RouterStackScreen_QueryCredit: RouterStackScreenItem[] = [
  screen(Route.queryCredit, () => QueryCredit, '信用查询', ['auntId', 'cardNo']),
  screen(Route.queryResult, () => QueryResult, '诚信查询', ['tradeNo', 'cardNo']),
  screen(Route.creditEnquiry, () => CreditEnquiry, '信用查询'),
  screen(Route.queryRecord, () => QueryRecord, '查询记录'),
  screen(Route.creditQueryResults, () => CreditQueryResults, '信用查询', ['code']),
];
