import { StyleSheet } from 'react-native';
import { Text } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';

interface NoteProps {
  /** Below the values that it explains. */
  isRight?: boolean;
  children: string;
}

/** Explains the rows beside it, on the grey of the page. */
export const Note = ({ isRight = false, children }: NoteProps) => (
  <Text style={[styles.note, isRight && styles.right]}>{children}</Text>
);

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  note: { ...text.note, paddingTop: space.gap, paddingHorizontal: space.edge },
  right: { textAlign: 'right' },
});
