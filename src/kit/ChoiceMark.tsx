import type { StyleProp, TextStyle } from 'react-native';
import { Icon } from '../look/Icon';
import { glyphs } from '../look/glyphs';
import { viewStyle } from '../look/viewStyle';

interface ChoiceMarkProps {
  isOn?: boolean;
  size?: number;
  /** Its place in the row. */
  style?: StyleProp<TextStyle>;
}

const { grey, font } = viewStyle;

/** The circle beside what can be chosen, ticked once it is. */
export const ChoiceMark = ({ isOn = false, size = 20, style }: ChoiceMarkProps) => (
  <Icon
    iconCode={isOn ? glyphs.tickedCircle : glyphs.circle}
    style={[{ fontSize: size, color: grey.hint }, style, isOn && { color: font.color.main }]}
  />
);
