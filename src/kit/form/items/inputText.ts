import { isDigits, isMobile } from '../../../services/checks';
import { signsOf } from '../../../services/signs';
import { plainDigits, plainSum } from '../../../services/typedNumber';

export const digitsOf = (text: string): string => plainDigits(text).replace(/\D/g, '');

/** The digits of a phone number as people copy it: in groups, and after the code of the country. */
export const phoneNumber = (text: string): string =>
  digitsOf(text).replace(/^(00)?86(?=1\d{10}$)/, '');

/** What is looked for: without the blanks around it, and a mobile number by its digits. */
export function searchTerm(typed: string): string {
  const digits = phoneNumber(typed);
  return isMobile(digits) && /^[+\d\s()（）-]+$/.test(plainDigits(typed)) ? digits : typed.trim();
}

/** Whatever a keyboard has for the dash in a number: a Chinese one gives two long ones at once. */
const DASHES = /[‐-―−]+/g;

/** The number of a card, a paper or a telephone line, which may hold more than digits. */
export const plainCode = (text: string): string =>
  text
    .replace(/[！-～]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0xfee0))
    .replace(/\s/g, '')
    .replace(DASHES, '-');

/** A number of pieces, without its unit: nothing when it is none. */
export function wholeNumber(text: string, unit = ''): string {
  const number = plainSum(unit && text.trim().endsWith(unit) ? text.replace(unit, '') : text);
  return isDigits(number) ? number : '';
}

/** How many signs two lists have in common, from their ends when `isReversed`. */
function sharedBy(one: readonly string[], other: readonly string[], isReversed = false): number {
  const signAt = (signs: readonly string[], at: number) => signs.at(isReversed ? -1 - at : at);
  const most = Math.min(one.length, other.length);
  let count = 0;
  while (count < most && signAt(one, count) === signAt(other, count)) count += 1;
  return count;
}

/** The signs of a typed text, in three parts: those in the middle were not in `held`. */
function partsOf(typed: string, held: string): [string[], string[], string[]] {
  const [signs, before] = [signsOf(typed), signsOf(held)];
  const start = sharedBy(signs, before);
  const end = signs.length - sharedBy(signs.slice(start), before.slice(start), true);
  return [signs.slice(0, start), signs.slice(start, end), signs.slice(end)];
}

/** Whether only letters were added, which an input method may still turn into fewer signs. */
export const mayBeComposed = (typed: string, held: string): boolean =>
  /^[a-z'\s]{1,40}$/i.test(partsOf(typed, held)[1].join(''));

/**
 * The text that takes the place of `held`, of at most `length` characters: what is too
 * much is left out where it was typed. A longer text that was there before stays, and can
 * be shortened step by step.
 */
export function withinLimit(typed: string, held: string, length: number): string {
  if (typed.length <= length) return typed;
  const count = signsOf(typed).length;
  if (count <= length || count < signsOf(held).length) return typed;
  const [start, added, end] = partsOf(typed, held);
  const room = Math.max(length - start.length - end.length, 0);
  return [...start, ...added.slice(0, room), ...end].join('');
}
