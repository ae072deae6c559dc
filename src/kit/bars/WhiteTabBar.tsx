import { viewStyle } from '../../look/viewStyle';
import { PublicTabBar, type PublicTabBarProps } from './PublicTabBar';

const { main, c333, c999, white } = viewStyle.font.color;

/** Dark titles on white, the chosen one underlined. */
export const WhiteTabBar = (props: PublicTabBarProps) => (
  <PublicTabBar
    tabBackgroundColor={white}
    tabActiveTextColor={c333}
    tabActiveTextSize={16}
    tabNormalTextColor={c999}
    tabSelectSplitColor={main}
    {...props}
  />
);
