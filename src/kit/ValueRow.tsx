import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';
import type { SentText } from '../services/request/sent';
import { RowArrow } from './RowArrow';

/** A record's value as it shows: an empty place would look as if loading had failed. */
export const shownValue = (value?: SentText) => String(value ?? '').trim() || '--';

export interface ValueRowProps {
  label: string;
  value?: SentText;
  valueColor?: string;
  /** Drawn in place of the value. */
  children?: ReactNode;
  /** Stands the values in a column beside labels of this width; else they end at the right. */
  labelWidth?: number;
  numberOfLines?: number;
  /** Opens what changes the value. */
  onPress?: () => void;
}

/** One value of a record beside its name. */
export function ValueRow({
  label,
  value,
  valueColor,
  children,
  labelWidth,
  numberOfLines,
  onPress,
}: ValueRowProps) {
  const row = (
    <>
      <Text style={[styles.label, labelWidth ? { width: labelWidth } : styles.free]}>{label}</Text>
      {children ? (
        <View style={[styles.drawn, !labelWidth && styles.atEnd]}>{children}</View>
      ) : (
        <Text
          numberOfLines={numberOfLines}
          style={[
            styles.value,
            !labelWidth && styles.toRight,
            !!valueColor && { color: valueColor },
          ]}
        >
          {shownValue(value)}
        </Text>
      )}
      {onPress && <RowArrow size={16} />}
    </>
  );
  return onPress ? (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`编辑${label}`}
      style={[styles.row, styles.middle]}
      onPress={onPress}
    >
      {row}
    </TouchableOpacity>
  ) : (
    // A drawn value may be higher than a line of text.
    <View style={[styles.row, !!children && styles.middle]}>{row}</View>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: space.gap, paddingVertical: space.line },
  middle: { alignItems: 'center' },
  label: { ...text.body, color: font.color.c666 },
  // A long name leaves the value its room.
  free: { flexShrink: 0, maxWidth: '60%' },
  value: { ...text.body, flex: 1 },
  toRight: { textAlign: 'right' },
  drawn: { flex: 1 },
  atEnd: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
