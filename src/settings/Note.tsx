import { StyleSheet } from 'react-native';
import { Text } from '../kit/primitives';
import { viewStyle } from '../kit/theme/viewStyle';

/** Explains the rows beside it, on the grey of the page. */
export const Note = ({ children }: { children: string }) => (
  <Text style={styles.note}>{children}</Text>
);

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  note: { ...text.note, paddingTop: space.gap, paddingHorizontal: space.edge },
});
