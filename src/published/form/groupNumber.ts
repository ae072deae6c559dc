export type InputType = 'idCard' | 'bankCard';

/** Where the groups of a number end, counted in the text that already holds the earlier blanks. */
const GROUPS: Record<InputType, number[]> = { idCard: [6, 15], bankCard: [4, 9, 14] };

/** Puts `insert` before the character at `index`, unless it stands there already. */
export function insertStr(text: string, index: number, insert: string): string {
  if (text.length <= index || text[index] === insert) return text;
  return text.slice(0, index) + insert + text.slice(index);
}

/** Puts blanks between the groups of an ID-card or bank-card number. */
export const groupNumber = (text: string, inputType?: InputType): string =>
  (inputType ? GROUPS[inputType] : []).reduce((held, at) => insertStr(held, at, ' '), text);
