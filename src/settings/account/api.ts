import { sortBy, type Page } from '../../services/request/page';
import { asQuery } from '../../services/request/operations';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { BookEntry } from '../../shared/books/books';
import type {
  PlatformBalance,
  PlatformBookkeepRecord,
  PlatformStatistic,
  ShopAccountStatistic,
  ShopBookkeepTotal,
  WithdrawRule,
  Withdrawal,
} from './records';

/** What the totals over a list are narrowed by. */
export interface StatisticsQuery {
  /** Epoch milliseconds; an empty text is no bound. */
  minAddTime?: number | '';
  maxAddTime?: number | '';
  /** 1 income, 2 expense; an empty text is both. */
  inOutType: number | '';
}

export interface LedgerQuery extends StatisticsQuery {
  pageNum: number;
  itemName: string;
  /** An employee. */
  userId: Id;
}

const newestFirst = sortBy('addTime');

export const queryShopTotal = () =>
  request.post<ShopBookkeepTotal | null>('/b/shopbookkeep/queryStatisticAll', {});

export const queryShopEntries = (query: LedgerQuery) =>
  request.post<Page<BookEntry>>('/b/shopbookkeep/queryPageList', {
    ...query,
    sortInfos: newestFirst,
  });

/** By collection account. */
export const queryShopStatistics = (query: StatisticsQuery) =>
  request.post<ShopAccountStatistic[] | null>('/b/shopbookkeep/queryStatisticList', {
    pageNum: 0,
    ...query,
    sortInfos: newestFirst,
  });

export const queryPlatformBalance = () =>
  request.post<PlatformBalance | null>('/b/acct/queryPlatformBalance', {});

export const queryPlatformEntries = (query: LedgerQuery) =>
  request.post<Page<PlatformBookkeepRecord>>('/b/acct/queryPlatformBookKeepList', {
    ...query,
    sortInfos: newestFirst,
  });

export const queryPlatformStatistics = (query: StatisticsQuery) =>
  request.post<PlatformStatistic | null>('/b/acct/queryStatisticsCount', {
    pageNum: 0,
    ...query,
    sortInfos: newestFirst,
  });

/** What entries of that direction were called; 0 is both. */
export const queryEntryTypes = (inOutType: number) =>
  request.post<string[] | null>('/b/shopbookkeep/queryInOutType', { inOutType });

export const queryWithdrawRule = () =>
  request.post<WithdrawRule | null>('/b/acct/queryWithdrawRule', {});

export const withdraw = (body: Withdrawal) => request.post('/b/acct/alipayPlatformWithdraw', body);

/** The back end knows the administrator, to whom the code goes. */
export const sendWithdrawalCode = () => request.postNotToken(asQuery('/b/acct/withdrawApply'), {});
