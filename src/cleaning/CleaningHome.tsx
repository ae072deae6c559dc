/*
 * Four pages sit in one TabView whose usual bar is replaced by HomeBar. TabView hands the bar its
 * titles, the active index and goToPage, and a press on a title calls goToPage with that title's
 * index. The plus button in the same bar opens a select menu, and its entries leave for another
 * screen through pageTool. Both the pages and the menu use the one navigation object given to the
 * component.
 */
import { StyleSheet, View } from 'react-native';
import { TopBar } from '../kit/bars/TopBar';
import { TabView } from '../kit/bars/TabView';
import type { TabViewBarProps } from '../kit/bars/useTabsShown';
import { Icon } from '../look/Icon';
import { Text, TouchableOpacity } from '../look/primitives';
import { glyphs } from '../look/glyphs';
import { viewStyle } from '../look/viewStyle';
import type { Navigation } from '../services/navigation/navigation';
import { componentTool } from '../kit/menus/componentTool';
import { pageTool } from '../services/publicTool/pageTool';
import { ClientsTab } from './clients/ClientsTab';
import { OrdersTab } from './orders/OrdersTab';
import { WorkOrderTab } from './visits/list/WorkOrderTab';
import { WorkScheduleTab } from './schedule/WorkScheduleTab';

/** The cleaning tab: visits, the workers' days, orders and clients. */
export function CleaningHome({ navigation }: { navigation: Navigation }) {
  // Takes the route first and returns the press handler, so opening('ValetOrder') inside the menu
  // list only prepares the jump. Without the second arrow, building the menu would itself
  // navigate, once for each entry. The union limits the routes to those that are opened here
  // without parameters.
  const opening = (route: 'ValetOrder' | 'AddServiceItem' | 'ViewService') => () =>
    pageTool.navigate(navigation, route);
  // The menu list is built anew at each press, so its handlers use the navigation of the latest
  // render.
  const openMenu = () =>
    componentTool.showSelectMenu({
      offsetX: 50,
      offsetY: 30,
      addWidth: 40,
      menuItems: [
        { text: '代客下单', icon: glyphs.placeOrder, onClick: opening('ValetOrder') },
        { text: '添加服务项目', icon: glyphs.addService, onClick: opening('AddServiceItem') },
        { text: '查看服务项目', icon: glyphs.services, onClick: opening('ViewService') },
      ],
    });

  // The work orders come first and are the one page without the lazy flag. HomeBar uses the titles
  // it receives as React keys, so two pages must not share a title.
  return (
    <TabView
      pages={[
        { title: '派工单', view: <WorkOrderTab navigation={navigation} /> },
        { title: '排班表', view: <WorkScheduleTab navigation={navigation} />, lazy: true },
        { title: '订单', view: <OrdersTab navigation={navigation} />, lazy: true },
        { title: '客户', view: <ClientsTab navigation={navigation} />, lazy: true },
      ]}
      renderTabBar={(bar) => <HomeBar {...bar} onAdd={openMenu} />}
    />
  );
}

/**
 * Draws the bar from what TabView passes plus onAdd, and holds no state of its own. The empty
 * flexible view between the titles and the plus button takes up the spare width and so pushes the
 * button to the far end.
 */
function HomeBar({ tabs, activeTab, goToPage, onAdd }: TabViewBarProps & { onAdd: () => void }) {
  return (
    <TopBar isWhite>
      {tabs.map((title, index) => {
        // The underline is rendered for inactive tabs too, just without a colour. It takes 2 + 3 +
        // 4 = 9 units of height either way, so switching tabs does not move the titles up or down
        // by that amount.
        const isActive = index === activeTab;
        return (
          <TouchableOpacity
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: isActive }}
            style={styles.tab}
            onPress={() => goToPage(index)}
          >
            <Text style={isActive ? styles.active : styles.title}>{title}</Text>
            <View style={[styles.line, isActive && styles.activeLine]} />
          </TouchableOpacity>
        );
      })}
      <View style={styles.rest} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="添加"
        style={styles.add}
        onPress={onAdd}
      >
        <Icon iconCode={glyphs.plus} style={styles.glyph} />
      </TouchableOpacity>
    </TopBar>
  );
}

/**
 * Read at module level below the components, which works because they touch these constants only
 * when they render, after the module has run.
 */
const { text, space, height, font } = viewStyle;

const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: height.bar,
    paddingHorizontal: space.edge,
  },
  title: { ...text.body, color: font.color.c666 },
  active: text.page,
  line: { width: 20, height: 3, marginTop: 2, marginBottom: 4, borderRadius: 1.5 },
  activeLine: { backgroundColor: font.color.main },
  rest: { flex: 1 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: height.bar,
    height: height.bar,
  },
  glyph: { fontSize: 22, color: font.color.c333 },
});
