import { periodsAt } from '../../services/values/periods';
import type { Id } from '../../services/request/sent';

export const ALL = '全部';

interface PeriodOption {
  text: string;
  value: string;
  /** Epoch milliseconds; an empty text is no bound. */
  start?: number | '';
  end?: number | '';
}

export interface Payee {
  text: string;
  /** An employee's id. */
  value: Id;
}

export const EVERYBODY: Payee = { text: ALL, value: '' };

/** The periods in the order of their codes. */
export function DatePreset(): PeriodOption[] {
  const { today, yesterday, thisMonth, lastMonth } = periodsAt();
  return [
    { text: ALL, value: ALL, start: '', end: '' },
    { text: '今天', value: '1', ...today },
    { text: '昨天', value: '2', ...yesterday },
    { text: '本月', value: '3', ...thisMonth },
    { text: '上个月', value: '4', ...lastMonth },
  ];
}

export const directions = [
  { text: ALL, value: '1' },
  { text: '收入', value: '2' },
  { text: '支出', value: '3' },
];
export const INCOME = '2';
export const EXPENSE = '3';

/** What a tab of the ledger is narrowed by. */
export interface LedgerFilter {
  period: PeriodOption;
  direction: string;
  itemName: string;
  payee: Payee;
}

/** Both come back to everything with another direction: they may not fit it. */
export const anyEntry = { itemName: ALL, payee: EVERYBODY };

export const firstFilter: LedgerFilter = {
  period: { text: ALL, value: ALL },
  direction: '1',
  ...anyEntry,
};

/** The direction as entries have it: 1 income, 2 expense, 0 both. */
export const inOutTypeOf = ({ direction }: Pick<LedgerFilter, 'direction'>) =>
  Number(direction) - 1;

/** A usual period has the bounds of the present day: the ledger may stay open over midnight. */
function boundsOf(period: PeriodOption) {
  const preset = period.start && DatePreset().find(({ value }) => value === period.value);
  const { start, end } = preset || period;
  return { minAddTime: start, maxAddTime: end };
}

/** What is asked for at this moment. */
export const statisticsQuery = (filter: Pick<LedgerFilter, 'period' | 'direction'>) => ({
  ...boundsOf(filter.period),
  inOutType: inOutTypeOf(filter) || ('' as const),
});

export interface LedgerPage extends LedgerFilter {
  pageNum: number;
}

export const entriesQuery = ({ pageNum, itemName, payee, ...filter }: LedgerPage) => ({
  ...statisticsQuery(filter),
  pageNum,
  itemName: itemName === ALL ? '' : itemName,
  userId: payee.value,
});
