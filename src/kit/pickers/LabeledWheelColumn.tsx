import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { fadedRow, Wheel, type WheelHandle } from './wheel/Wheel';

export interface LabeledItem<Value = unknown> {
  label: string;
  value: Value;
}

interface LabeledWheelColumnProps<Item extends LabeledItem> {
  ref?: Ref<WheelHandle>;
  source: readonly Item[];
  selectValue?: Item['value'];
  onSelect: (item: Item) => void;
  itemHeight?: number;
  style?: StyleProp<ViewStyle>;
}

const lookAt = (distance: number) => fadedRow(3 - distance);

/** One wheel of labelled values, and no choice until it is turned. */
export function LabeledWheelColumn<Item extends LabeledItem>({
  source,
  selectValue,
  onSelect,
  ...wheel
}: LabeledWheelColumnProps<Item>) {
  return (
    <Wheel
      {...wheel}
      labels={source.map(({ label }) => label)}
      row={source.findIndex(({ value }) => value === selectValue)}
      onRest={(row) => onSelect(source[row]!)}
      lookAt={lookAt}
      turnDelay={300}
    />
  );
}
