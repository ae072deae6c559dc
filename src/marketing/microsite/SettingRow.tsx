import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormLabel, formLook } from '../../kit/form/formLook';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';

interface SettingRowProps {
  label: string;
  note?: string;
  onPress: () => void;
  /** What is set now. */
  children?: ReactNode;
}

/** A required row that shows pictures or a colour, and opens their choice. */
export const SettingRow = ({ label, note, onPress, children }: SettingRowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={formLook.row}
    onPress={onPress}
  >
    <FormLabel text={label} mark="*">
      {!!note && <Text style={styles.note}>{note}</Text>}
    </FormLabel>
    <View style={styles.value}>{children}</View>
    <RowArrow />
  </TouchableOpacity>
);

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  note: { ...text.hint, marginLeft: space.line },
  value: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    columnGap: space.line,
    marginLeft: space.gap,
    overflow: 'hidden',
  },
});
