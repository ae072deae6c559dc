import type { SentText } from '../services/request/sent';
import { maskIdNumber } from '../services/values/maskPerson';
import { isDigits } from '../services/values/checks';
import { accAdd, accDiv, accMul, accSub } from './decimals';

/** Sums on amounts in yuan, cleaning of typed amounts, masking of long numbers. */
export const numberUtil = {
  accAdd,
  accSub,
  accMul,
  accDiv,

  /** The amount in a typed text, whatever stands around it; cut after the second decimal, never negative. */
  displayPrice(text: string | number, _isMoney?: boolean): number {
    const [whole, ...decimals] = String(text)
      .replace(/[^\d.]/g, '')
      .replace(/^\./, '')
      .split('.');
    return Number(`${whole || 0}.${decimals.join('').slice(0, 2)}`);
  },

  displayPartIdCard: maskIdNumber,

  /** "138****0001", as long as the text up to 28 characters. */
  displayPartNumber(number?: SentText): string {
    const text = String(number ?? '');
    return text.length > 8
      ? text.slice(0, 3) + '*'.repeat(Math.min(text.length - 7, 21)) + text.slice(-4)
      : '';
  },

  /** False for the number 0, true for the text "0". */
  isNumber: (value: unknown): boolean => !!value && !Number.isNaN(Number(value)),

  /** Accepts the empty text. */
  validateNumber: (text: string): boolean => !text || isDigits(text),

  /** True when the text is NOT made of digits only: callers refuse what passes. */
  checkIntegerNumber: (value: unknown): boolean =>
    typeof value === 'string'
      ? /\D/.test(value)
      : (value as { length?: number } | null | undefined)?.length !== undefined,

  /** For texts only: here 0 and false are values. */
  isEmpty: (text?: string | null): boolean =>
    text === undefined || text === null || String(text).trim() === '',
};
