import { sortBy } from '../../services/request/page';
import type { OrderDictEntry } from '../../shared/merged-order/api';

export interface Choice {
  text: string;
  /** Empty for all of them. */
  value: string;
}

export const typeChoices = (types: readonly OrderDictEntry[]): Choice[] => [
  { text: '全部', value: '' },
  ...types.map(({ key, value }) => ({ text: value, value: String(key) })),
];

/** The kind of work that a list is narrowed to; none for all of them. */
export const orderTypeOf = (value: string): number | undefined =>
  value ? Number(value) : undefined;

export const sortChoices = [
  { text: '最新的排在前面', value: '0', sortInfos: sortBy('addTime') },
  { text: '距离最近的排在前面', value: '1', sortInfos: sortBy('distance', 'asc') },
];

export const sortOf = (value: string) => sortChoices.find((choice) => choice.value === value)!;
