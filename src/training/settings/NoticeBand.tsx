import { StyleSheet } from 'react-native';
import { Text } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';

/** What a setting is good for, above it. */
export const NoticeBand = ({ text }: { text: string }) => <Text style={styles.band}>{text}</Text>;

const { background, font, space } = viewStyle;

const styles = StyleSheet.create({
  band: {
    ...viewStyle.text.body,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
    color: font.color.hint,
    backgroundColor: background.hint,
  },
});
