import { plainSum } from '../../../services/typedNumber';
import { wholeNumber } from '../items/inputText';
import { TextRow, type TextRowProps } from './TextRow';

interface SumRowProps extends Omit<TextRowProps, 'accept' | 'keyboardType'> {
  /** Takes no decimals. */
  isWhole?: boolean;
}

function sumOf(text: string): string {
  const sum = plainSum(text);
  return /^\d*(\.\d{0,2})?$/.test(sum) ? sum : '';
}

/**
 * A row for a sum in yuan, or with `isWhole` a number of pieces. It holds the
 * text as typed; `readSum` and `readCount` tell what it says.
 */
export function SumRow({ isWhole = false, maxLength = 10, value, ...row }: SumRowProps) {
  const held = String(value ?? '');
  const read = (typed: string) => (isWhole ? wholeNumber(typed, row.unit) : sumOf(typed));
  const isShorter = (typed: string) => !read(held) && typed.length < held.length;
  return (
    <TextRow
      {...row}
      keyboardType={isWhole ? 'number-pad' : 'decimal-pad'}
      maxLength={maxLength}
      value={value}
      // A text that was there before can be taken back sign by sign.
      accept={(typed) => read(typed) || (isShorter(typed) ? typed : '')}
    />
  );
}
