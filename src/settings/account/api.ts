import { sortBy, type Page } from '../../services/request/page';
import { ask, change, tell } from '../../services/request/request';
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
  ask<ShopBookkeepTotal | null>('/b/shopbookkeep/queryStatisticAll', {});

export const queryShopEntries = (query: LedgerQuery) =>
  ask<Page<BookEntry>>('/b/shopbookkeep/queryPageList', {
    ...query,
    sortInfos: newestFirst,
  });

/** By collection account. */
export const queryShopStatistics = (query: StatisticsQuery) =>
  ask<ShopAccountStatistic[] | null>('/b/shopbookkeep/queryStatisticList', {
    pageNum: 0,
    ...query,
    sortInfos: newestFirst,
  });

export const queryPlatformBalance = () =>
  ask<PlatformBalance | null>('/b/acct/queryPlatformBalance', {});

export const queryPlatformEntries = (query: LedgerQuery) =>
  ask<Page<PlatformBookkeepRecord>>('/b/acct/queryPlatformBookKeepList', {
    ...query,
    sortInfos: newestFirst,
  });

export const queryPlatformStatistics = (query: StatisticsQuery) =>
  ask<PlatformStatistic | null>('/b/acct/queryStatisticsCount', {
    pageNum: 0,
    ...query,
    sortInfos: newestFirst,
  });

/** What entries of that direction were called; 0 is both. */
export const queryEntryTypes = (inOutType: number) =>
  ask<string[] | null>('/b/shopbookkeep/queryInOutType', { inOutType });

export const queryWithdrawRule = () => ask<WithdrawRule | null>('/b/acct/queryWithdrawRule', {});

export const withdraw = (body: Withdrawal) => change('/b/acct/alipayPlatformWithdraw', body);

/** The back end knows the administrator, to whom the code goes. */
export const sendWithdrawalCode = () => tell('/b/acct/withdrawApply', {}, { needsLogin: false });
