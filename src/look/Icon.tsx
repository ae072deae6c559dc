import type { ComponentProps } from 'react';
import { Text } from './primitives';
import { glyphs } from './glyphs';

interface IconProps extends ComponentProps<typeof Text> {
  /** Code point of the glyph: a number, or a text such as "0xe918". */
  iconCode?: number | string;
}

/** One glyph of the icon font that the host application supplies. */
export function Icon({ iconCode, style, children, ...props }: IconProps) {
  return (
    // For a bold glyph an Android phone would look for another font.
    <Text {...props} style={[style, { fontFamily: 'iconfont', fontWeight: 'normal' }]}>
      {String.fromCharCode(Number(iconCode) || Number(glyphs.apps))}
      {children}
    </Text>
  );
}
