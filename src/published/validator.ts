import { holdsBirthDate, isEmpty, isMobile, isSum } from '../services/values/checks';
import { compareVersions } from '../services/nativeAPI/versionGate';

/** The older tests of typed texts, by their rules. Screens take `services/values/checks`. */
export const validator = {
  isEmpty,
  /** The check character is not computed. */
  idcardValidator: (text?: string | null): boolean => holdsBirthDate(String(text ?? '').trim()),
  phoneValidator: isMobile,
  nameValidator: (text?: string | null): boolean => !!text && text.length >= 2 && text.length <= 15,
  /** Accepts the empty text, but not a missing value. */
  numValidator: (text?: string | number | null): boolean => text === '' || isSum(text),
  validNumber_One: (text?: string | null): boolean => isSum(text, 1),
  /** Accepts the empty text and a missing value. */
  amountValidator: (text?: string | number | null): boolean =>
    String(text ?? '') === '' || isSum(text, 2, 6),
  versionCompare: compareVersions,
};
