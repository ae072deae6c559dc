import { Icon } from '../look/Icon';
import { glyphs } from '../look/glyphs';
import { viewStyle } from '../look/viewStyle';

interface RowArrowProps {
  /** That of the text before it, where the arrow belongs to a small link. */
  size?: number;
  color?: string;
}

/** Ends a row that opens something. The glyph stands amid its own room: without that, its tip ends the line. */
export const RowArrow = ({ size = 20, color = viewStyle.grey.hint }: RowArrowProps) => (
  <Icon iconCode={glyphs.arrow} style={{ marginRight: -size / 4, fontSize: size, color }} />
);
