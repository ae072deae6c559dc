import { Icon } from './Icon';
import { viewStyle } from './theme/viewStyle';

interface RowArrowProps {
  /** That of the text before it, where the arrow belongs to a small link. */
  size?: number;
  color?: string;
}

/** Ends a row that opens something. */
export const RowArrow = ({ size = 20, color = viewStyle.grey.hint }: RowArrowProps) => (
  <Icon iconCode={59683} style={{ fontSize: size, color }} />
);
