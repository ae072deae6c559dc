import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity } from '../look/primitives';
import { RowArrow } from '../kit/RowArrow';
import { viewStyle } from '../look/viewStyle';
import type { SentText } from '../services/request/sent';

interface SettingCellProps {
  name: string;
  /** How the setting stands. */
  rightName?: SentText;
  clickEenvt: () => void;
}

/** A row that opens a setting. */
export const SettingCell = ({ name, rightName, clickEenvt }: SettingCellProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={clickEenvt}>
    <Text numberOfLines={2} style={styles.name}>
      {name}
    </Text>
    {!!rightName && (
      <Text numberOfLines={1} style={styles.rightName}>
        {rightName}
      </Text>
    )}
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
    paddingHorizontal: space.edge,
  },
  name: { ...text.row, flexGrow: 1, flexShrink: 1 },
  // Gives way before the name does.
  rightName: { ...text.body, flexShrink: 100, textAlign: 'right', color: font.color.c666 },
});
