import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useActiveInSight } from './useActiveInSight';
import { useTabsShown, type TabViewBarProps } from './useTabsShown';

export interface PublicTabBarProps extends TabViewBarProps {
  tabBackgroundColor?: string;
  tabActiveTextColor?: string;
  tabActiveTextSize?: number;
  tabActiveTextWeight?: TextStyle['fontWeight'];
  tabNormalTextColor?: string;
  tabNormalTextSize?: number;
  tabNormalTextWeight?: TextStyle['fontWeight'];
  /** Colours of the underlines: of the active tab and of the others. */
  tabSelectSplitColor?: string;
  tabNormalSplitColor?: string;
  /** One view for each tab, drawn after its title. */
  tabHintIconView?: ReactNode[];
  tabButtonWap?: StyleProp<ViewStyle>;
  /** Look of the underlines. */
  tabStyle?: StyleProp<ViewStyle>;
  /** Look of the row, under `tabBackgroundColor`. */
  tabUnderlineStyle?: StyleProp<ViewStyle>;
  /** Look of the row, over everything; its height is the bar's. */
  style?: StyleProp<ViewStyle>;
}

/** Room for Chinese titles of the usual size. Smaller ones may still fit into less. */
const widthOf = (tabs: string[]) => tabs.join('').length * 14 + tabs.length * 12;

/** The tab bar over paged screens, in any colours. On white it is a `WhiteTabBar`. */
export function PublicTabBar({ tabs, activeTab, goToPage, ...look }: PublicTabBarProps) {
  const isShown = useTabsShown();
  const inSight = useActiveInSight(activeTab);
  const { width } = useWindowDimensions();
  const smaller = widthOf(tabs) > width ? 2 : 0;
  const height = StyleSheet.flatten(look.style)?.height ?? 40;
  const backgroundColor = look.tabBackgroundColor ?? viewStyle.font.color.main;
  const active = {
    color: look.tabActiveTextColor ?? viewStyle.font.color.white,
    fontSize: (look.tabActiveTextSize ?? 20) - smaller,
    fontWeight: look.tabActiveTextWeight ?? '600',
  };
  const normal = {
    color: look.tabNormalTextColor ?? viewStyle.font.color.white_0_8,
    fontSize: (look.tabNormalTextSize ?? 14) - smaller,
    fontWeight: look.tabNormalTextWeight ?? '500',
  };
  const activeLine =
    look.tabSelectSplitColor ??
    look.tabActiveTextColor ??
    look.tabBackgroundColor ??
    viewStyle.font.color.white;
  const normalLine = look.tabNormalSplitColor ?? 'transparent';

  return (
    <View style={[styles.box, { height }]}>
      <View style={[styles.row, look.tabUnderlineStyle, { backgroundColor }, look.style]}>
        <ScrollView {...inSight.row} contentContainerStyle={styles.tabs}>
          {isShown &&
            tabs.map((title, index) => {
              const isActive = index === activeTab;
              return (
                <TouchableOpacity
                  {...inSight.tab(index)}
                  key={index}
                  activeOpacity={1}
                  accessibilityRole="tab"
                  accessibilityLabel={title}
                  accessibilityState={{ selected: isActive }}
                  style={[styles.tab, look.tabButtonWap]}
                  onPress={() => goToPage(index)}
                >
                  <View style={styles.title}>
                    <Text numberOfLines={1} style={isActive ? active : normal}>
                      {title}
                    </Text>
                    {look.tabHintIconView?.[index]}
                  </View>
                  <View
                    style={[
                      styles.line,
                      { backgroundColor: isActive ? activeLine : normalLine },
                      look.tabStyle,
                    ]}
                  />
                </TouchableOpacity>
              );
            })}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: viewStyle.background.white },
  row: { flex: 1 },
  tabs: { flexGrow: 1, justifyContent: 'space-around' },
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  title: { flexDirection: 'row', alignItems: 'center' },
  line: { width: 12, height: 3, marginTop: 3, borderRadius: 1.5 },
});
