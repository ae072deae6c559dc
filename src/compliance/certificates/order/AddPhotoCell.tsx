import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';

interface AddPhotoCellProps {
  /** May hold a line break. */
  title: string;
  click: () => void;
  style?: StyleProp<ViewStyle>;
  fontSize?: number;
  fontColor?: string;
}

/** A grey square among photos: it adds one, or opens something else. */
export const AddPhotoCell = ({
  title,
  click,
  style,
  fontSize = 12,
  fontColor = viewStyle.font.color.c999,
}: AddPhotoCellProps) => (
  <TouchableOpacity accessibilityRole="button" style={[styles.cell, style]} onPress={click}>
    <Text style={[styles.title, { fontSize, color: fontColor }]}>{title}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: 1,
    borderRadius: viewStyle.radius.chip,
    backgroundColor: viewStyle.grey.page,
  },
  title: { lineHeight: 18, textAlign: 'center' },
});
