import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';

interface TailRowProps {
  label: string;
  value?: string;
  onPress: () => void;
}

/** A setting of what stands at the end of an article. */
export const TailRow = ({ label, value, onPress }: TailRowProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <Text style={text.body}>{label}</Text>
    <Text numberOfLines={1} style={styles.value}>
      {value}
    </Text>
    <RowArrow />
  </TouchableOpacity>
);

const { text, space, height, grey, font } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: height.listRow,
    paddingHorizontal: space.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
  },
  value: {
    ...text.body,
    flex: 1,
    marginLeft: space.edge,
    textAlign: 'right',
    color: font.color.c999,
  },
});
