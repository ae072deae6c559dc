import { withRetired } from '../../../kit/form/rows';
import { SelectBoxGrid } from '../../../kit/form/items/SelectBoxGrid';
import { optionRows, type AuntCommonOption } from '../../../shared/worker/AuntCommonOption';

interface OptionSheetProps {
  title: string;
  options: AuntCommonOption['languageList'];
  /** Texts that are chosen at first. */
  chosen?: string[];
  onChoose: (texts: string[]) => void;
  onClose: () => void;
}

/** A sheet for several of the back end's options, drawn while it is open: each time it starts anew. */
export function OptionSheet({ title, options, chosen = [], onChoose, onClose }: OptionSheetProps) {
  const offered = optionRows(options);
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
      value={rows.filter(({ text }) => chosen.includes(text))}
      onSelect={(choices) => {
        onClose();
        onChoose(choices.map(({ text }) => text));
      }}
      onCancel={onClose}
    />
  );
}
