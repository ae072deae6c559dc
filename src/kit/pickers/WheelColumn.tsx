import { useEffect, type Ref } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { rowOf, type PickerValue } from '../../services/values/pickerData';
import { useLatest } from '../useLatest';
import { fadedRow, Wheel, type WheelHandle } from './wheel/Wheel';

interface WheelColumnProps {
  ref?: Ref<WheelHandle>;
  source: readonly PickerValue[];
  /** The value to show centred. */
  selectValue?: PickerValue;
  onSelect: (item: PickerValue) => void;
  itemHeight?: number;
  style?: StyleProp<ViewStyle>;
}

const lookAt = (distance: number): TextStyle =>
  distance === 0 ? styles.centre : fadedRow(4 - distance);

/** One wheel of values. It reports the value that it has come to rest on, and at first the one that nobody chose. */
export function WheelColumn({ source, selectValue, onSelect, ...wheel }: WheelColumnProps) {
  const begin = useLatest(() => {
    if (selectValue === undefined && source[0]) onSelect(source[0]);
  });
  useEffect(() => begin(), [begin]);
  return (
    <Wheel
      {...wheel}
      labels={source.map(String)}
      row={rowOf(source, selectValue)}
      onRest={(row) => onSelect(source[row]!)}
      lookAt={lookAt}
    />
  );
}

const styles = StyleSheet.create({
  centre: { fontSize: 18, fontWeight: '600', color: viewStyle.font.color.main },
});
