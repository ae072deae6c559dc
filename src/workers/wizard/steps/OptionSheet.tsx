import { withRetired } from '../../../kit/form/rows';
import { SelectBoxGrid } from '../../../kit/form/items/SelectBoxGrid';
import { optionRows, type AuntCommonOption } from '../../../shared/worker/AuntCommonOption';

interface OptionSheetProps {
  title: string;
  /** Nothing in it until it is loaded. */
  from: Partial<AuntCommonOption>;
  list: 'languageList' | 'evalList';
  /** Texts that are chosen at first. */
  chosen?: string[];
  onChoose: (texts: string[]) => void;
  onClose: () => void;
}

/** A sheet for several of the back end's options, drawn while it is open: each time it starts anew. */
export function OptionSheet({
  title,
  from,
  list,
  chosen = [],
  onChoose,
  onClose,
}: OptionSheetProps) {
  const offered = optionRows(from[list]);
  const rows = offered.length ? withRetired(offered, chosen) : [];
  return (
    <SelectBoxGrid
      visible
      type="multiple"
      title={title}
      lineShowNum={4}
      selectLimitSize={100}
      needClearPreSelectData
      dataSource={rows}
      emptyText={from.constellation ? undefined : '选项还没有加载好，请稍后再试'}
      value={rows.filter(({ text }) => chosen.includes(text))}
      onSelect={(choices) => {
        onClose();
        onChoose(choices.map(({ text }) => text));
      }}
      onCancel={onClose}
    />
  );
}
