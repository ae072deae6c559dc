import { plainSum, readSum } from '../../../services/values/typedNumber';
import { wholeNumber } from '../items/inputText';
import { TextRow, type TextRowProps } from './TextRow';

interface SumRowProps extends Omit<TextRowProps, 'accept' | 'keyboardType'> {
  /** Takes no decimals. */
  isWhole?: boolean;
}

function sumOf(text: string, unit: string): string {
  const sum = plainSum(text, unit);
  return readSum(sum) === 'unreadable' ? '' : sum.replace(/\.$/, '');
}

/** A row for a sum in yuan, which `readSum` reads, or with `isWhole` a number of pieces. */
export const SumRow = ({ isWhole = false, maxLength = 10, ...row }: SumRowProps) => (
  <TextRow
    {...row}
    keyboardType={isWhole ? 'number-pad' : 'decimal-pad'}
    maxLength={maxLength}
    accept={(typed) =>
      isWhole ? wholeNumber(typed, row.unit) : sumOf(typed, `${row.label}${row.unit}`)
    }
  />
);
