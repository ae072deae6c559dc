import { insertStr } from '../../services/request/fileType';

export type InputType = 'idCard' | 'bankCard';

/** Where the groups of a number end, counted in the text that already holds the earlier blanks. */
const GROUPS: Record<InputType, number[]> = { idCard: [6, 15], bankCard: [4, 9, 14] };

/** Puts blanks between the groups of an ID-card or bank-card number. */
export const groupNumber = (text: string, inputType?: InputType): string =>
  (inputType ? GROUPS[inputType] : []).reduce((held, at) => insertStr(held, at, ' '), text);
