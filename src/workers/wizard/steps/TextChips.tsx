import { findChoice } from '../../../kit/form/items/choice';
import { SelectBoxFormLine } from '../../../kit/form/items/SelectBoxFormLine';
import type { Option } from '../../../shared/worker/filterRecords';
import { chipLine } from './stepLook';

interface TextChipsProps {
  label: string;
  require?: boolean;
  options: Option[];
  /** The text that the record holds. When no chip carries it, none shows as chosen. */
  value?: string | null;
  onChange: (text: string) => void;
}

/** A line of chips, of which one is chosen by its text. */
export function TextChips({ label, require, options, value, onChange }: TextChipsProps) {
  const chosen = value ? findChoice(value, options) : undefined;
  return (
    <SelectBoxFormLine
      labText={label}
      require={require}
      dataSource={options.map((option) => ({ ...option, checked: option === chosen }))}
      onSelect={({ text }) => onChange(text)}
      {...chipLine}
    />
  );
}
