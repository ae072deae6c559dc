import type { TextProps } from 'react-native';
import { Text } from './primitives';

interface IconProps extends TextProps {
  /** Code point of the glyph: a number, or a text such as "0xe918". */
  iconCode?: number | string;
}

const DEFAULT_GLYPH = 0xe618;

/** One glyph of the icon font that the host application supplies. */
export function Icon({ iconCode, style, children, ...props }: IconProps) {
  return (
    <Text {...props} style={[style, { fontFamily: 'iconfont' }]}>
      {String.fromCharCode(Number(iconCode) || DEFAULT_GLYPH)}
      {children}
    </Text>
  );
}
