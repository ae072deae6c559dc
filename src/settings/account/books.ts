/*
 * Gives the shop's own records and the platform account one shape, so that the ledger can show
 * either without knowing which it has. Each book asks its own back end paths and turns the answers
 * into texts: a balance for the card, pages of entries and lines of totals. Sums in fen go through
 * yuan; the platform's entries bring theirs in yuan. An empty answer stays null or becomes an
 * empty list.
 */
import { yuanOf } from '../../services/values/money';
import { isSame } from '../../services/values/isSame';
import { timeTool } from '../../services/publicTool/timeTool';
import type { Page } from '../../services/request/page';
import type { Id } from '../../services/request/sent';
import { CUSTOMER, RECEIVED, WORKER, type BookEntry } from '../../shared/books/books';
import {
  queryPlatformBalance,
  queryPlatformEntries,
  queryPlatformStatistics,
  queryShopEntries,
  queryShopStatistics,
  queryShopTotal,
  type LedgerQuery,
  type StatisticsQuery,
} from './api';
import type { PlatformBookkeepRecord } from './records';

/** An entry as its row shows it. */
export interface LedgerEntry {
  id?: Id;
  time: string;
  isIncome: boolean;
  amount: string;
  description: string;
  note: string;
}

/**
 * What a tab needs of its book; both books take the same queries.
 */
interface Book {
  title: string;
  /** What the card above the list says, with what explains the sum. */
  queryBalance: () => Promise<{ sum: string; aside: string } | null>;
  /** Why the sum is missing is said, or passed over where the list tells the same. */
  balanceFailed?: string;
  queryEntries: (query: LedgerQuery) => Promise<Page<LedgerEntry>>;
  queryStatistics: (query: StatisticsQuery) => Promise<string[]>;
}

/** Fen as yuan with two decimals; nothing is a plain 0. */
const yuan = (fen?: number | null) => (Number(fen) ? yuanOf(fen, 2) : '0');

/**
 * Keyed by text, as the user type is turned into one before it is looked up. Other types find
 * nothing, and the description then names no counterpart.
 */
const counterparts: Record<string, string> = { [CUSTOMER]: '向客户', [WORKER]: '向阿姨' };

/**
 * What the entries of both books share. The direction may be a number or a text, so it is compared
 * by isSame; an entry without a time gets an empty one.
 */
const commonOf = ({ id, addTime, inOutType }: BookEntry | PlatformBookkeepRecord) => ({
  id,
  time: addTime ? timeTool.YYYY_MM_DD_HH_mm_ss(addTime) : '',
  isIncome: isSame(inOutType, RECEIVED),
});

export function shopEntry(record: BookEntry): LedgerEntry {
  const { userType, userName, itemName, payTypeName, remark, amount, balance } = record;
  const common = commonOf(record);
  const counterpart = counterparts[String(userType)];
  // join writes undefined and null as nothing, so missing parts leave no trace in the description.
  // In the note a missing or zero balance is filtered out together with its line break.
  return {
    ...common,
    amount: yuan(amount),
    description: [
      record.addUserName,
      counterpart && `${counterpart}${userName ?? ''}`,
      common.isIncome ? '收取' : '支出',
      itemName,
      `（${payTypeName ?? ''}）`,
      remark && `备注:${remark}`,
    ].join(''),
    note: [payTypeName, Number(balance) && `结余${yuan(balance)}`].filter(Boolean).join('\n'),
  };
}

/**
 * The sums are texts in yuan and must not go through yuan, which takes fen: '12.5' stays '12.5'.
 */
export const platformEntry = (record: PlatformBookkeepRecord): LedgerEntry => ({
  ...commonOf(record),
  amount: String(record.money ?? ''),
  description: record.remark || record.title || '',
  note: `账户结余 ${record.balance ?? ''}`,
});

async function drawn<Row>(
  answer: Promise<Page<Row>>,
  draw: (row: Row) => LedgerEntry,
): Promise<Page<LedgerEntry>> {
  const page = await answer;
  // Only the rows are redrawn and the rest of the page is kept; a missing page or list passes
  // through as it is.
  return page && { ...page, dataList: page.dataList?.map(draw) };
}

const shopBook: Book = {
  title: '累计结余(元)',
  async queryBalance() {
    const total = await queryShopTotal();
    return (
      total && {
        sum: yuan(total.allAmount),
        aside: `（其中收入${yuan(total.inAmount)}元,支出${yuan(total.outAmount)}元）`,
      }
    );
  },
  balanceFailed: '',
  queryEntries: (query) => drawn(queryShopEntries(query), shopEntry),
  queryStatistics: async (query) =>
    (await queryShopStatistics(query))?.map(
      ({ payTypeName, inAmount, outAmount, allAmount }) =>
        `${payTypeName ?? ''}: 收入${yuan(inAmount)}元， 支出${yuan(outAmount)}元， 结余${yuan(allAmount)}元`,
    ) ?? [],
};

const platformBook: Book = {
  title: '账户余额(元)',
  async queryBalance() {
    const account = await queryPlatformBalance();
    return (
      account && {
        sum: yuan(account.balance),
        aside: `（冻结${yuan(account.unSettleAmount)}元）`,
      }
    );
  },
  queryEntries: (query) => drawn(queryPlatformEntries(query), platformEntry),
  // The totals are in fen, unlike this book's entries, and make a single line, or none when there
  // is no answer.
  async queryStatistics(query) {
    const total = await queryPlatformStatistics(query);
    return total
      ? [
          `收入${yuan(total.inMoney)}元， 支出${yuan(total.payMoney)}元， 结余${yuan(total.balance)}元`,
        ]
      : [];
  },
};

/** By the type of their tab. */
export const books = [shopBook, platformBook] as const;
