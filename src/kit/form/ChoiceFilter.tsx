import type { Choice } from './items/choice';
import { SelectBoxGrid } from './items/SelectBoxGrid';
import { ChooseRow } from './rows/ChooseRow';
import { useListSheet } from '../sheets/useListSheet';
import type { Load } from '../loading/useLoad';

interface ChoiceFilterProps<Option extends Choice> {
  label: string;
  options: readonly Option[];
  /** Where they come from, if they are loaded: a list that failed is asked again by a tap. */
  from?: Pick<Load<unknown>, 'state' | 'load' | 'failure'>;
  chosen: Option;
  /** Shown in place of the choice, which the user cannot change then. */
  fixed?: string;
  disabled?: boolean;
  onChoose: (option: Option) => void;
}

const atHand = { state: 'ready', load() {} } as const;

/** A row that narrows a list or its figures by one of some options. */
export function ChoiceFilter<Option extends Choice>({
  label,
  options,
  from = atHand,
  chosen,
  fixed,
  disabled,
  onChoose,
}: ChoiceFilterProps<Option>) {
  const { isOpen, open, close } = useListSheet(from);
  const isLocked = disabled || fixed !== undefined;
  return (
    <>
      <ChooseRow
        label={label}
        value={fixed ?? (chosen.text || '全部')}
        onPress={isLocked ? undefined : open}
      />
      {/* Anew at each opening: the mark of an option that led nowhere would else stay. */}
      {isOpen && (
        <SelectBoxGrid<Option>
          visible
          title={label}
          dataSource={options}
          emptyText={from.failure?.message}
          value={[chosen]}
          onSelect={([option]) => option && onChoose(option)}
          onCancel={close}
        />
      )}
    </>
  );
}
