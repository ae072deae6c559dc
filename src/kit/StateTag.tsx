import { StyleSheet } from 'react-native';
import { Text } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';

interface StateTagProps {
  text: string;
  color: string;
}

/** The state of a record, framed in its colour, at the right end of the title line. */
export const StateTag = ({ text, color }: StateTagProps) => (
  <Text numberOfLines={1} style={[styles.tag, { color, borderColor: color }]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  tag: {
    ...viewStyle.text.tag,
    flexShrink: 0,
    marginLeft: 'auto',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: viewStyle.radius.tag,
  },
});
