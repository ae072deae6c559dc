import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import type { TabViewBarProps } from '../../kit/bars/useTabsShown';

/** The tabs under a white header. */
export const TallTabBar = (bar: TabViewBarProps) => (
  <WhiteTabBar {...bar} tabActiveTextSize={18} style={{ height: 50 }} />
);
