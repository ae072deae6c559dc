import { useEffect, type Ref } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { viewStyle } from '../theme/viewStyle';
import { rowOf, type PickerValue } from './wheel/pickerData';
import { fadedRow, Wheel, type WheelHandle } from './wheel/Wheel';

interface WheelColumnProps {
  ref?: Ref<WheelHandle>;
  source: readonly PickerValue[];
  /** The value to show centred; without one the first item is chosen at once. */
  selectValue?: PickerValue | null;
  onSelect: (item: PickerValue) => void;
  itemHeight?: number;
  style?: StyleProp<ViewStyle>;
}

const lookAt = (distance: number): TextStyle =>
  distance === 0 ? styles.centre : fadedRow(4 - distance);

/** One wheel of values. It reports the value that it has come to rest on. */
export function WheelColumn({ source, selectValue, onSelect, ...wheel }: WheelColumnProps) {
  const isGiven = selectValue !== undefined && selectValue !== null && selectValue !== '';
  useEffect(() => {
    if (!isGiven && source[0]) onSelect(source[0]);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only what first shows is chosen at once
  }, []);
  return (
    <Wheel
      {...wheel}
      labels={source.map(String)}
      row={isGiven ? rowOf(source, selectValue) : 0}
      onRest={(row) => onSelect(source[row]!)}
      lookAt={lookAt}
    />
  );
}

const styles = StyleSheet.create({
  centre: { fontSize: 18, fontWeight: '600', color: viewStyle.font.color.main },
});
