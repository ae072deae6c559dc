import { insertStr } from '../../../services/request/fileType';

export type InputType = 'idCard' | 'bankCard';

/** Where the groups of a number end, counted in the text that already holds the earlier blanks. */
const GROUPS: Record<InputType, number[]> = { idCard: [6, 15], bankCard: [4, 9, 14] };

/** Puts blanks between the groups of an ID-card or bank-card number. */
export const groupNumber = (text: string, inputType?: InputType): string =>
  (inputType ? GROUPS[inputType] : []).reduce((held, at) => insertStr(held, at, ' '), text);

/** The digits of a phone number as people copy it: in groups, and after the code of the country. */
export const phoneNumber = (text: string): string =>
  text.replace(/\D/g, '').replace(/^(00)?86(?=1\d{10}$)/, '');

export const withoutBlanks = (text: string): string => text.replace(/\s/g, '');

/** The first `length` characters, without half of a pair at the end. */
export const cutText = (text: string, length?: number): string =>
  length && text.length > length ? text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '') : text;
