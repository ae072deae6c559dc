import { request } from '../../services/request/request';
import type { PayAccount, ShopBookkeepEntry } from './books';

/** They come as one page. */
export async function queryPayAccounts() {
  const accounts = await request.post<PayAccount[] | null>(
    '/b/companyacctsetting/queryShopList',
    {},
  );
  return { dataList: accounts, totalCount: accounts?.length ?? 0 };
}

export const addReceipt = (entry: ShopBookkeepEntry) => request.post('/b/shopbookkeep/add', entry);
