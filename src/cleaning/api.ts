import { type Page, sortBy } from '../services/request/page';
import { request } from '../services/request/request';
import type { Id, Sent } from '../services/request/sent';
import type { PayAccount } from './routes';

/** What was done to a record, in the back end's words. */
export type LoggedAction = Sent<{ addTime: number; action: string }>;

/** The shop's collection accounts, which come as one page. */
export async function queryPayAccounts() {
  const accounts = await request.post<PayAccount[] | null>(
    '/b/companyacctsetting/queryShopList',
    {},
  );
  return { dataList: accounts, totalCount: accounts?.length ?? 0 };
}

/** What was done to an order or a work order, newest first. */
export const queryLog = (actionKey: Id) =>
  request.post<Page<LoggedAction>>('/b/actionlog/queryPageList', {
    actionKey,
    pageSize: 0,
    sortInfos: sortBy('addTime'),
  });
