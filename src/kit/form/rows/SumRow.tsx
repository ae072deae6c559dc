import { plainDigits } from '../../../services/typedNumber';
import { TextRow, type TextRowProps } from './TextRow';

interface SumRowProps extends Omit<TextRowProps, 'accept' | 'keyboardType'> {
  /** Takes no decimals. */
  isWhole?: boolean;
}

/**
 * A row for a sum in yuan, or with `isWhole` a number of pieces. It holds the
 * text as typed; `readSum` and `readCount` tell what it says.
 */
export function SumRow({ isWhole = false, maxLength = 10, value, ...row }: SumRowProps) {
  const held = String(value ?? '');
  const shape = isWhole ? /^\d*$/ : /^\d*(\.\d{0,2})?$/;
  function accept(typed: string) {
    const text = plainDigits(typed).trim();
    // A text that was there before can be taken back sign by sign.
    return shape.test(text) || text.length < held.length ? text : held;
  }
  return (
    <TextRow
      {...row}
      keyboardType={isWhole ? 'number-pad' : 'decimal-pad'}
      // A longer sum that was agreed elsewhere stays whole.
      maxLength={Math.max(maxLength, held.length)}
      value={value}
      accept={accept}
    />
  );
}
