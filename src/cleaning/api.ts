import { request } from '../services/request/request';
import type { PayAccount } from './routes';

/** The shop's collection accounts, which come as one page. */
export async function queryPayAccounts() {
  const accounts = await request.post<PayAccount[] | null>(
    '/b/companyacctsetting/queryShopList',
    {},
  );
  return { dataList: accounts, totalCount: accounts?.length ?? 0 };
}
