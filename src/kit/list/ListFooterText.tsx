import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

/**
 * The line below the rows. It keeps its height without a text: were it to come
 * and go, the platform would report the end of the list anew each time, and ask
 * a failing back end without a pause.
 */
export function ListFooterText({
  children,
  style,
}: {
  children: string;
  style?: StyleProp<TextStyle>;
}) {
  return <Text style={[styles.text, style]}>{children}</Text>;
}

const styles = StyleSheet.create({
  text: {
    height: 20,
    marginTop: 10,
    marginBottom: 20,
    fontSize: 14,
    lineHeight: 20,
    color: viewStyle.font.color.c999,
    textAlign: 'center',
  },
});
