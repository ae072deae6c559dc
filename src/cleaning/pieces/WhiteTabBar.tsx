import { StyleSheet } from 'react-native';
import { PublicTabBar } from '../../kit/bars/PublicTabBar';
import type { TabViewBarProps } from '../../kit/bars/useTabsShown';
import { viewStyle } from '../../look/viewStyle';

/** The tabs under a white header. */
export const WhiteTabBar = (bar: TabViewBarProps) => (
  <PublicTabBar
    {...bar}
    tabBackgroundColor={viewStyle.background.white}
    tabActiveTextColor={viewStyle.font.color.c333}
    tabActiveTextSize={18}
    tabNormalTextColor={viewStyle.font.color.c999}
    tabSelectSplitColor={viewStyle.font.color.main}
    style={styles.tabs}
  />
);

const styles = StyleSheet.create({ tabs: { height: 50 } });
