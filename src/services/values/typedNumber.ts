import { Failure } from '../failure';
import { fenFromYuan, yuanOf } from './money';

/** What somebody typed where a number belongs: nothing, the number, or something that is none. */
export type TypedNumber = undefined | number | 'unreadable';

/** A Chinese keyboard also gives digits and points of full width. */
export const plainDigits = (text: string): string =>
  text
    .replace(/。/g, '.')
    .replace(/[０-９．]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0xfee0));

/** An iPhone whose region writes decimals with a comma offers no point. */
const withPoint = (text: string): string => text.replace(/^(\d*)[,，](\d{0,2})$/, '$1.$2');

/** "1,000" and "1 000" are one number. "300 500" may be two. */
const THOUSANDS = /^[1-9]\d{0,2}(([,，]\d{3})+|(?=.*\s0)(\s\d{3})+)(?=\.|$)/;

/** A sum as it is copied: with its currency, that of the `unit`, and signs between the thousands. */
export const plainSum = (text: string, unit = ''): string =>
  withPoint(
    plainDigits(text)
      .trim()
      .replace(/^[¥￥]\s*/, '')
      // What is paid for a day is no wage of a month.
      .replace(/\s*元(\/.{1,2})?$/, (currency, time = '') => (unit.includes(time) ? '' : currency))
      .replace(THOUSANDS, (whole) => whole.replace(/\D/g, '')),
  );

const reader =
  (shape: RegExp, numberOf: (text: string) => number) =>
  (typed?: string | null): TypedNumber => {
    const text = withPoint(plainDigits(typed ?? '').trim());
    if (!text) return undefined;
    return shape.test(text) ? numberOf(text) : 'unreadable';
  };

/** Whole fen of a sum that was typed in yuan. */
export const readSum = reader(/^(\d+(\.\d{0,2})?|\.\d{1,2})$/, fenFromYuan);

/** What a field for a sum begins with: no 0, since what is typed before one would be ten times as much. */
export const typedYuan = (fen?: number | '' | null): string =>
  Number(fen) ? yuanOf(Number(fen)) : '';

/** A typed number of pieces. */
export const readCount = reader(/^\d+$/, Number);

/** The fen of a sum on its way out. What can't be read stops the request. */
export function fenToSend(typed?: string | null): number | undefined {
  const sum = readSum(typed);
  if (sum === 'unreadable') throw new Failure(`“${typed}”不是有效金额，请只填数字，如 100.50`);
  return sum;
}
