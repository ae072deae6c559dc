import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { viewStyle } from '../../../look/viewStyle';
import { ROWS_BESIDE_CENTRE } from './Wheel';

interface WheelBandProps {
  itemHeight?: number;
  bandStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Wheels side by side, over a band that frames the chosen row. */
export function WheelBand({ itemHeight = 30, bandStyle, style, children }: WheelBandProps) {
  const band = { top: ROWS_BESIDE_CENTRE * itemHeight, height: itemHeight };
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.band, band, bandStyle]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: viewStyle.border.color.light_grey,
  },
});
