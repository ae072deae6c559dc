import { Failure } from '../../services/failure';
import { cache } from '../../services/nativeAPI/cache';
import { isSame } from '../../services/values/isSame';
import { readable } from '../../services/request/readable';
import type { Id, Sent } from '../../services/request/sent';
import { withoutNulls } from '../../services/values/withoutNulls';
import type { AgeOption, NationEntry, Option } from './filterRecords';
import { queryCommonOption } from './api';

type Row = string | Option;

/**
 * The back end's option set. A list in it takes the place of the table of the
 * same name in `AuntOptionData`.
 */
export interface AuntCommonOption {
  /** Its presence marks a valid set. */
  constellation: string[];
  chineseZodiac?: string[];
  workTimeList?: Row[];
  workTimeItems?: Option[];
  education?: Row[];
  marriedList?: Row[];
  religionTextList?: string[];
  bloodTypeList?: Row[];
  languageList?: Row[];
  evalList?: Row[];
  jobStatusList?: Row[];
  sexList?: Option[];
  ageList?: AgeOption[];
  ChineseZodiacList?: Option[];
  nationList?: NationEntry[];
  southProvince?: { text: string; id: Id }[];
  northProvince?: { text: string; id: Id }[];
}

const SESSION_KEY = 'AuntCommonOption';

/** Nothing for what is no option set, be it answered or kept by another version of the module. */
const readOption = (set?: Sent<AuntCommonOption> | null) =>
  set?.constellation ? (withoutNulls(readable(set)) as AuntCommonOption) : undefined;

/** The option set of the back end. An answer that is none has failed. */
export async function fetchAuntCommonOption(): Promise<AuntCommonOption> {
  const option = readOption(await queryCommonOption());
  if (!option) throw new Failure('获取筛选数据失败');
  return option;
}

async function fetchAndKeep(): Promise<AuntCommonOption> {
  const option = await fetchAuntCommonOption();
  cache.sessionSet(SESSION_KEY, option);
  return option;
}

/**
 * The option set, once for each running host from the back end and then from
 * the host's session cache.
 */
export const loadAuntCommonOption = () =>
  new Promise<AuntCommonOption>((resolve) =>
    cache.sessionGet(SESSION_KEY, (stored) => resolve(readOption(stored) ?? fetchAndKeep())),
  );

/** Rows of a list that holds texts or pairs; a bare text takes its position as value. */
export const optionRows = (list: Row[] = []): Option[] =>
  list.map((row, value) => (typeof row === 'string' ? { text: row, value } : row));

/** The texts of such a list: what records store. */
export const optionTexts = (list?: Row[]): string[] => optionRows(list).map(({ text }) => text);

/** The choice of a text for a row of a form. Some records hold the value in its place. */
export const textChoice = (list: Row[], held?: string | null) => ({
  options: optionTexts(list),
  value: optionRows(list).find(({ value }) => isSame(value, held))?.text ?? held,
});
