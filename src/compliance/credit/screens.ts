import type { RouterStackScreenItem } from '../../services/routeGroup';
import { CreditEnquiry } from './CreditEnquiry';
import { CreditQueryResults } from './CreditQueryResults';
import { QueryCredit } from './QueryCredit';
import { QueryRecord } from './QueryRecord';
import { QueryResult } from './QueryResult';
import { TRouterNameEnum_QueryCredit as Route } from './routes';

export const RouterStackScreen_QueryCredit: RouterStackScreenItem[] = [
  {
    name: Route.queryCredit,
    get component() {
      return QueryCredit;
    },
    options: { title: '信用查询' },
  },
  {
    name: Route.queryResult,
    get component() {
      return QueryResult;
    },
    options: { title: '诚信查询' },
  },
  {
    name: Route.creditEnquiry,
    get component() {
      return CreditEnquiry;
    },
    options: { title: '信用查询' },
  },
  {
    name: Route.queryRecord,
    get component() {
      return QueryRecord;
    },
    options: { title: '查询记录' },
  },
  {
    name: Route.creditQueryResults,
    get component() {
      return CreditQueryResults;
    },
    options: { title: '信用查询' },
  },
];
