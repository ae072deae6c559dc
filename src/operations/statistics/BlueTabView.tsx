import { StyleSheet } from 'react-native';
import { PublicTabBar } from '../../kit/bars/PublicTabBar';
import { TabView, type TabPage } from '../../kit/bars/TabView';
import { viewStyle } from '../../look/viewStyle';

const { font, colours, style } = viewStyle;

/** Pages of figures under a blue bar. */
export const BlueTabView = ({ pages }: { pages: TabPage[] }) => (
  <TabView
    style={style.page}
    pages={pages}
    renderTabBar={(bar) => (
      <PublicTabBar
        {...bar}
        tabBackgroundColor={colours.chartBlue}
        tabActiveTextColor={font.color.white}
        tabActiveTextSize={14}
        tabNormalTextColor={font.color.white}
        tabNormalTextSize={14}
        tabStyle={styles.line}
        style={styles.bar}
      />
    )}
  />
);

const styles = StyleSheet.create({
  bar: { height: 45 },
  line: { alignSelf: 'stretch', width: 'auto', height: 2, marginTop: 6, borderRadius: 0 },
});
