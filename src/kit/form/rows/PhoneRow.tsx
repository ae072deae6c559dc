import { phoneLength, phoneNumber } from '../items/inputText';
import { TextRow, type TextRowProps } from './TextRow';

interface PhoneRowProps extends Omit<TextRowProps, 'accept' | 'keyboardType'> {
  /** Also takes the number of a landline. */
  takesLandline?: boolean;
}

/** A row for a phone number, which may be pasted in groups or with the code of the country. */
export const PhoneRow = ({ takesLandline, ...row }: PhoneRowProps) => (
  <TextRow
    maxLength={phoneLength(String(row.value ?? ''), takesLandline)}
    {...row}
    keyboardType="phone-pad"
    accept={phoneNumber}
  />
);
