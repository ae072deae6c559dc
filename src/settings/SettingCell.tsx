import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity } from '../look/primitives';
import { RowArrow } from '../kit/RowArrow';
import { viewStyle } from '../look/viewStyle';
import type { SentText } from '../services/request/sent';

interface SettingCellProps {
  name: string;
  /** How the setting stands. */
  rightName?: SentText;
  onPress: () => void;
}

/** A row that opens a setting. */
export const SettingCell = ({ name, rightName, onPress }: SettingCellProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <Text style={styles.name}>{name}</Text>
    <Text numberOfLines={1} style={styles.rightName}>
      {rightName}
    </Text>
    <RowArrow />
  </TouchableOpacity>
);

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    minHeight: 60,
    paddingVertical: space.line,
    paddingHorizontal: space.edge,
  },
  name: { ...text.row, flexShrink: 1 },
  rightName: { ...text.body, flex: 1, textAlign: 'right', color: font.color.c666 },
});
