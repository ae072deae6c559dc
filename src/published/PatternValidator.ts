import { holdsBirthDate, isDigits, isMobile, isNumber, isSum } from '../services/values/checks';
import { isUrl } from '../services/values/isUrl';
import { isEmail } from './isEmail';

const passes = (pattern: RegExp) => (text: string) => pattern.test(text);

/** Pattern tests, each over the whole text unless its name says otherwise. */
export class PatternValidator {
  static email = isEmail;
  static url = isUrl;
  /** "2024-3-05" or "2024/3/05", without a look at the calendar. */
  static dataISO = passes(/^\d{4}[/-](?:0?[1-9]|1[0-2])[/-](?:0?[1-9]|[12]\d|3[01])$/);
  static number = (text: string) => !text || isNumber(text);
  static digits = isDigits;
  /** The check character is not computed. */
  static cardNo = holdsBirthDate;
  static qq = passes(/^[1-9]\d{4,14}$/);
  static mobile = isMobile;
  /** A mobile number, or a land line with or without area code and extension. */
  static phone = passes(/^(?:\d{10,11}|(?:\d{3,4}-)?\d{7,8}(?:-\d{1,4})?)$/);
  /** Holds a letter and a digit. */
  static pwdMix = (text: string) => /[a-z]/i.test(text) && /\d/.test(text);
  /** True when a forbidden character is there. */
  static forbbidenChar = passes(/[&\\<>'"]/);
  static zipCode = passes(/^\d{6}$/);
  static number2point = (text: string) => isSum(text);
  static moneyCheck = (text: string) => isSum(text, 2, 6);
  /** An amount that is still being typed. */
  static moneyCheckRunTime = passes(/^\d{0,6}(?:\.\d{0,2})?$/);
  static chineseLetter = passes(/^[\u4E00-\u9FA5a-z]*$/i);
  static chineseLetterNumber = passes(/^[\u4E00-\u9FA5a-z\d]*$/i);
  /** True for a set or map that holds something, false for any list. */
  static isEmptyList = (list?: { size?: number } | readonly unknown[] | null) =>
    Number((list as { size?: number } | null | undefined)?.size) > 0;
}
