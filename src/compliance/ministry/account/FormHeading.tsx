/*
 * Draws a short note above a group of form rows. The negative bottom margin pulls the rows closer
 * to it.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';

/** Says what the rows below are about. */
export const FormHeading = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;

/**
 * Inside the component the text prop hides this constant, which serves the styles below.
 */
const { space, text } = viewStyle;

const styles = StyleSheet.create({
  text: { ...text.note, marginTop: space.block, marginBottom: -space.line, marginLeft: space.edge },
});
