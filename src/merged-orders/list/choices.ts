import { sortBy } from '../../services/request/page';
import { isSame } from '../../services/isSame';
import type { OrderDictEntry } from '../../shared/merged-order/api';

export interface Choice {
  text: string;
  value?: string;
}

const ALL_TYPES = '全部';

export const typeChoices = (types: readonly OrderDictEntry[]): Choice[] => [
  { text: ALL_TYPES },
  ...types.map(({ key, value }) => ({ text: value, value: String(key) })),
];

/** The kind of work that a list is narrowed to; none for all of them. */
export const orderTypeOf = ({ text, value }: Choice): number | undefined =>
  text === ALL_TYPES ? undefined : Number(value);

export const sortChoices = [
  { text: '最新的排在前面', value: '0', sortInfos: sortBy('addTime') },
  { text: '距离最近的排在前面', value: '1', sortInfos: sortBy('distance', 'asc') },
];

/** A host's list may give back only text and value. */
export const sortOf = ({ value }: Choice) =>
  sortChoices.find((choice) => isSame(choice.value, value)) ?? sortChoices[0]!;
