import { settings } from '../../config/settings';
import { validator } from '../../services/validator';

const date = '(?:0\\d|1[0-2])(?:[0-2]\\d|3[01])';
const shortCard = new RegExp(`^[1-9]\\d{7}${date}\\d{3}$`);
const longCard = new RegExp(`^[1-9]\\d{5}[1-9]\\d{3}${date}\\d{3}[\\dXx]$`);

const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
const CHECK_CHARACTERS = '10X98765432';

const checkCharacterOf = (number: string) =>
  CHECK_CHARACTERS[WEIGHTS.reduce((sum, weight, i) => sum + weight * Number(number[i]), 0) % 11];

export const checkTool = {
  /** Finds a mobile number anywhere in the text. */
  checkPhone: (text: string): boolean => /1\d{10}/.test(text),

  moneyCheck: (text: string): boolean => /^\d{1,11}(?:\.\d{1,2})?$/.test(text),

  /** A resident's ID-card number with its right check character; whether the date is real is not asked. */
  idcardValidator: (text: string): boolean =>
    shortCard.test(text) ||
    (longCard.test(text) && text[17]!.toUpperCase() === checkCharacterOf(text)),

  /** The address of a picture fitted to twice its frame, or of the placeholder. */
  checkIsImage: (url: string | null | undefined, width: number, height: number): string =>
    !validator.isEmpty(url) && /\.(?:jpg|png)$/i.test(url!)
      ? `${url}?x-oss-process=image/resize,m_lfit,h_${height * 2},w_${width * 2}/quality,q_100`
      : `${settings.hosts.objectStore}/velto/veltoimg/prod/placeHolder.png`,
};
