import { fittedPicture } from '../look/pictures';
import { hasCheckCharacter, holdsMobile, isSum } from '../services/values/checks';

const date = '(?:0\\d|1[0-2])(?:[0-2]\\d|3[01])';
const shortCard = new RegExp(`^[1-9]\\d{7}${date}\\d{3}$`);
const longCard = new RegExp(`^[1-9]\\d{5}[1-9]\\d{3}${date}\\d{3}[\\dXx]$`);

export const checkTool = {
  checkPhone: holdsMobile,

  moneyCheck: (text: string): boolean => isSum(text, 2, 11),

  /** A resident's ID-card number with its right check character; whether the date is real is not asked. */
  idcardValidator: (text: string): boolean =>
    shortCard.test(text) || (longCard.test(text) && hasCheckCharacter(text)),

  checkIsImage: fittedPicture,
};
