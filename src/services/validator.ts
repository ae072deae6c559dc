const MONTH_LENGTHS = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

function isRealDate(year: number, month: number, day: number): boolean {
  const isLeap = (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;
  const length = month === 2 && isLeap ? 29 : (MONTH_LENGTHS[month - 1] ?? 0);
  return day >= 1 && day <= length;
}

const partsOf = (version: string) => version.split('.').map((part) => parseInt(part, 10) || 0);

/** Pure tests of typed texts, and the comparison of version numbers. */
export const validator = {
  /** The system's one test for "no value": 0, false, blanks and an empty list count as empty. */
  isEmpty(value: unknown): boolean {
    return !value || String(value).trim() === '';
  },

  /** A resident's ID-card number with a real birth date; the check digit is not computed. */
  idcardValidator(text?: string | null): boolean {
    if (validator.isEmpty(text)) return false;
    const number = String(text).trim();
    const short = /^\d{6}(\d{2})(\d{2})(\d{2})\d{3}$/.exec(number);
    const long = /^\d{6}(\d{4})(\d{2})(\d{2})\d{3}[\dXx]$/.exec(number);
    const date = short ? ['', `19${short[1]}`, short[2], short[3]] : long;
    return !!date && isRealDate(Number(date[1]), Number(date[2]), Number(date[3]));
  },

  phoneValidator: (text?: string | null): boolean => /^1\d{10}$/.test(text ?? ''),

  nameValidator: (text?: string | null): boolean => !!text && text.length >= 2 && text.length <= 15,

  /** Accepts the empty text, but not a missing value. */
  numValidator: (text?: string | number | null): boolean =>
    text !== undefined && text !== null && /^(\d+(\.\d{1,2})?)?$/.test(String(text)),

  validNumber_One: (text?: string | null): boolean => /^\d+(\.\d)?$/.test(text ?? ''),

  /** Accepts the empty text and a missing value. */
  amountValidator: (text?: string | number | null): boolean =>
    /^(\d{1,6}(\.\d{1,2})?)?$/.test(String(text ?? '')),

  /**
   * 1 and 0 mean "at least as new". Equal numbers in different texts ("1.0"
   * and "1.0.0") give 1 both ways: callers only ask for 0 or more.
   */
  versionCompare(a?: string | null, b?: string | null): 1 | 0 | -1 {
    const [left, right] = [a || '0.0.0', b || '0.0.0'];
    if (left === right) return 0;
    const [lefts, rights] = [partsOf(left), partsOf(right)];
    for (let i = 0; i < Math.max(lefts.length, rights.length); i++) {
      const difference = (lefts[i] ?? 0) - (rights[i] ?? 0);
      if (difference !== 0) return difference > 0 ? 1 : -1;
    }
    return 1;
  },
};
