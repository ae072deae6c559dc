/** The digits of a phone number as people copy it: in groups, and after the code of the country. */
export const phoneNumber = (text: string): string =>
  text.replace(/\D/g, '').replace(/^(00)?86(?=1\d{10}$)/, '');

export const withoutBlanks = (text: string): string => text.replace(/\s/g, '');

/** The first `length` characters, without half of a pair at the end. */
export const cutText = (text: string, length?: number): string =>
  length && text.length > length ? text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '') : text;
