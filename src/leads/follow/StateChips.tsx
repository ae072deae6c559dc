import { SelectBoxFormLine } from '../../kit/form/items/SelectBoxFormLine';
import { clueTool } from '../clueTool';

interface StateChipsProps {
  /** The digit of a `ClueState`. */
  value: string;
  onChange: (state: string) => void;
  hasTick?: boolean;
}

/** The states that a follow-up may bring a lead to. */
export const StateChips = ({ value, onChange, hasTick = false }: StateChipsProps) => (
  <SelectBoxFormLine
    dataSource={clueTool.getStateDataList()}
    value={value}
    lineLimitSize={4}
    needCheckIcon={hasTick}
    itemStyle={{ fontSize: 12 }}
    selectedItemTextStyle={{ fontWeight: 'bold' }}
    onSelect={(choice) => onChange(choice.value)}
  />
);
