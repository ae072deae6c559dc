import { phoneNumber } from '../items/inputText';
import { TextRow, type TextRowProps } from './TextRow';

type PhoneRowProps = Omit<TextRowProps, 'accept' | 'keyboardType'>;

/** A row for a phone number, which may be pasted in groups or with the code of the country. */
export const PhoneRow = (row: PhoneRowProps) => (
  <TextRow maxLength={11} {...row} keyboardType="phone-pad" accept={phoneNumber} />
);
