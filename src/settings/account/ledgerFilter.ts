import { periodsAt } from '../../services/periods';
import type { Id, SentText } from '../../services/request/sent';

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

export const firstFilter = (messageType?: SentText): LedgerFilter => ({
  period: { text: ALL, value: ALL },
  direction: String(messageType ?? '') || '1',
  ...anyEntry,
});

/** The direction as entries have it: 1 income, 2 expense, 0 both. */
export const inOutTypeOf = ({ direction }: LedgerFilter) => Number(direction) - 1;

export function queriesOf(filter: LedgerFilter) {
  const { start, end } = filter.period;
  const statistics = {
    minAddTime: start,
    maxAddTime: end,
    inOutType: inOutTypeOf(filter) || ('' as const),
  };
  const entries = {
    ...statistics,
    itemName: filter.itemName === ALL ? '' : filter.itemName,
    userId: filter.payee.value,
  };
  return { statistics, entries };
}
