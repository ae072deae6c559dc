import { request } from '../../services/request/request';
import type { MixedEntry, PayAccount, ShopBookkeepEntry } from './books';

/** They come as one page. */
export async function queryPayAccounts() {
  const accounts = await request.post<PayAccount[] | null>(
    '/b/companyacctsetting/queryShopList',
    {},
  );
  return { dataList: accounts, totalCount: accounts?.length ?? 0 };
}

export const addReceipt = (entry: ShopBookkeepEntry) => request.post('/b/shopbookkeep/add', entry);

export const addMixedEntry = ({ inOutType, payType, amount, remark }: MixedEntry) =>
  request.post('/b/shopbookkeep/add', { inOutType, payType, mixItemFlag: 1, amount, remark });
