import { isDigits } from '../services/checks';
import { maskPhone } from '../services/maskPerson';

export const numberTool = {
  /** A text of digits only; the number 0 is none. */
  validPositiveIntegerNumber: (value?: string | number | null): boolean =>
    !!value && isDigits(String(value)),

  noPassByMobile: maskPhone,
};
