import { StyleSheet } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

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
