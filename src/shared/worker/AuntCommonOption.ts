import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { cache } from '../../services/nativeAPI/cache';
import type { Id, Sent } from '../../services/request/sent';
import { withoutNulls } from '../../services/withoutNulls';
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

/**
 * The option set of the back end. `onInvalid` hears of an answer that is no
 * option set; a failed request has shown its message.
 */
export async function fetchAuntCommonOption(
  onInvalid: () => void = () => {},
): Promise<AuntCommonOption | undefined> {
  let answer: Sent<AuntCommonOption> | null;
  try {
    answer = await queryCommonOption();
  } catch (failure) {
    MessageTips.showTips(failureText(failure));
    return undefined;
  }
  if (answer?.constellation) return withoutNulls(answer) as AuntCommonOption;
  onInvalid();
  return undefined;
}

/**
 * Hands over the option set, once for each running host from the back end and
 * then from the host's session cache.
 */
export function loadAuntCommonOption(
  onOption: (option: AuntCommonOption) => void,
  onInvalid?: () => void,
): void {
  cache.sessionGet(SESSION_KEY, async (stored?: AuntCommonOption) => {
    const option = stored ?? (await fetchAuntCommonOption(onInvalid));
    if (!option) return;
    if (!stored) cache.sessionSet(SESSION_KEY, option);
    onOption(option);
  });
}

/** Rows of a list that holds texts or pairs; a bare text takes its position as value. */
export const optionRows = (list: Row[] = []): Option[] =>
  list.map((row, value) => (typeof row === 'string' ? { text: row, value } : row));

/** The texts of such a list: what records store. */
export const optionTexts = (list?: Row[]): string[] => optionRows(list).map(({ text }) => text);
