import {
  ARTICLEAUNTCONFIG_CUSTOM,
  ARTICLEAUNTCONFIG_MY_ADD,
  ARTICLEAUNTCONFIG_NONE,
} from './records';

/** A setting's choice, by the number under which it is stored. */
export interface TailOption {
  text: string;
  value: number;
}

/** Workers at the end of an article; `worker` is the company's word for them. */
export const workerModes = (worker: string): TailOption[] => [
  { text: '不显示', value: ARTICLEAUNTCONFIG_NONE },
  { text: '优先显示我录入的', value: ARTICLEAUNTCONFIG_MY_ADD },
  { text: `自定义${worker}`, value: ARTICLEAUNTCONFIG_CUSTOM },
];

export const relatedOptions: TailOption[] = [
  { text: '不显示', value: 0 },
  { text: '显示', value: 1 },
];

export const sharingOptions: TailOption[] = [
  { text: '不共享', value: 0 },
  { text: '共享', value: 1 },
];
