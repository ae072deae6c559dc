import { StyleSheet } from 'react-native';
import { Text } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';

interface StateTagProps {
  text: string;
  /** As "#RRGGBB". */
  color: string;
  /** On a tint of its colour, without the frame. */
  isTinted?: boolean;
}

/** The state of a record, framed in its colour, at the right end of the title line. */
export const StateTag = ({ text, color, isTinted }: StateTagProps) => (
  <Text
    numberOfLines={1}
    style={[
      styles.tag,
      { color, borderColor: color },
      isTinted && { borderWidth: 0, backgroundColor: `${color}${TINT}` },
    ]}
  >
    {text}
  </Text>
);

/** 15 %, as the last two digits of a colour. */
const TINT = '26';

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
