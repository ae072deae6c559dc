/*
 * Fixes the colours and title sizes of PublicTabBar. They stand after the spread `bar`, so they
 * win over the same props from outside, while the other props pass through unchanged.
 */
import { PublicTabBar } from '../kit/bars/PublicTabBar';
import type { TabViewBarProps } from '../kit/bars/useTabsShown';
import { viewStyle } from '../look/viewStyle';

const { font, background } = viewStyle;

/** Dark titles on white, the chosen one underlined. */
export const WhiteTabBar = (bar: TabViewBarProps) => (
  <PublicTabBar
    {...bar}
    tabBackgroundColor={background.white}
    tabActiveTextColor={font.color.c333}
    tabActiveTextSize={16}
    tabNormalTextColor={font.color.c999}
    tabNormalTextSize={14}
    tabSelectSplitColor={font.color.main}
    tabNormalSplitColor="transparent"
  />
);
