import { useState } from 'react';
import type { Choice } from '../../../kit/form/items/choice';
import { SelectBoxGrid } from '../../../kit/form/items/SelectBoxGrid';
import { SingleChooseText } from '../../../kit/form/items/SingleChooseText';

interface ChoiceFilterProps<Option extends Choice> {
  label: string;
  options: readonly Option[];
  chosen: Option;
  /** Shown in place of the choice, which the user cannot change then. */
  fixed?: string;
  disabled?: boolean;
  onChoose: (option: Option) => void;
}

/** A row that narrows the figures by one of some options. */
export function ChoiceFilter<Option extends Choice>({
  label,
  options,
  chosen,
  fixed,
  disabled,
  onChoose,
}: ChoiceFilterProps<Option>) {
  const [isOpen, setOpen] = useState(false);
  const isLocked = disabled || fixed !== undefined;
  return (
    <>
      <SingleChooseText
        labelText={label}
        value={fixed ?? (chosen.text || '全部')}
        rightIcon={fixed === undefined ? undefined : 0}
        rightCallBack={isLocked ? undefined : () => setOpen(true)}
      />
      {/* Anew at each opening: the mark of an option that led nowhere would else stay. */}
      {isOpen && (
        <SelectBoxGrid<Option>
          visible
          title={label}
          dataSource={options}
          value={[chosen]}
          onSelect={([option]) => option && onChoose(option)}
          onCancel={() => setOpen(false)}
        />
      )}
    </>
  );
}
