/*
 * Reads the shop's collection accounts and adds entries to its books. Both kinds of entry go to
 * one address; `mixItemFlag` marks the mixed one.
 */
import { ask, change } from '../../services/request/request';
import type { MixedEntry, PayAccount, ShopBookkeepEntry } from './books';

/** They come as one page. */
export async function queryPayAccounts() {
  // A null answer stays null in `dataList`, with a total of 0.
  const accounts = await ask<PayAccount[] | null>('/b/companyacctsetting/queryShopList', {});
  return { dataList: accounts, totalCount: accounts?.length ?? 0 };
}

export const addReceipt = (entry: ShopBookkeepEntry) => change('/b/shopbookkeep/add', entry);

export const addMixedEntry = ({ inOutType, payType, amount, remark }: MixedEntry) =>
  change('/b/shopbookkeep/add', { inOutType, payType, mixItemFlag: 1, amount, remark });
