import { isDigits } from '../services/values/checks';
import { maskPhone } from '../services/values/maskPerson';

export const numberTool = {
  /** A text of digits only; the number 0 is none. */
  validPositiveIntegerNumber: (value?: string | number | null): boolean =>
    !!value && isDigits(String(value)),

  noPassByMobile: maskPhone,
};
