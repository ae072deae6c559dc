import {
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useActiveInSight } from './useActiveInSight';

export interface TabBarItem {
  title: string;
  icon?: number | string;
  /** Glyph of the active tab, where it has its own. */
  selectIcon?: number | string;
}

/** A look for the active tab and one for the others. */
export interface TabLook<Style> {
  selectStyle?: StyleProp<Style>;
  nomalStyle?: StyleProp<Style>;
}

export interface TabBarProps {
  tabItems: TabBarItem[];
  index: number;
  onSelect?: (index: number) => void;
  /** "scroll" scrolls sideways, "slider" shares the width; any other has glyphs in place of underlines. */
  type?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: TabLook<TextStyle>;
  sliderStyle?: TabLook<ViewStyle>;
  iconStyle?: TabLook<TextStyle>;
}

/** The older kit's plain tab strip. New pages stand in a `TabView` under a `WhiteTabBar`. */
export function TabBar({ tabItems, index: active, onSelect, type, style, ...looks }: TabBarProps) {
  const inSight = useActiveInSight(active);
  const hasUnderline = type === 'scroll' || type === 'slider';
  const tabs = tabItems.map((item, index) => {
    const isActive = index === active;
    const look = isActive ? 'selectStyle' : 'nomalStyle';
    const color = isActive ? viewStyle.font.color.main : viewStyle.font.color.black;
    const glyph = (isActive && item.selectIcon) || item.icon;
    return (
      <TouchableOpacity
        {...inSight.tab(index)}
        key={index}
        accessibilityRole="tab"
        accessibilityLabel={item.title}
        accessibilityState={{ selected: isActive }}
        style={[styles.tab, type === 'scroll' && styles.wide, type === 'slider' && styles.equal]}
        onPress={() => onSelect?.(index)}
      >
        <View style={styles.middle}>
          <Text
            numberOfLines={hasUnderline ? 2 : 1}
            style={[styles.text, { color }, looks.textStyle?.[look]]}
          >
            {item.title}
          </Text>
          {!hasUnderline && !!item.icon && (
            <Icon iconCode={glyph} style={[styles.glyph, { color }, looks.iconStyle?.[look]]} />
          )}
        </View>
        {hasUnderline && (
          <View
            style={[
              styles.line,
              type === 'slider' && styles.inset,
              { backgroundColor: color },
              looks.sliderStyle?.[look],
            ]}
          />
        )}
      </TouchableOpacity>
    );
  });

  if (type !== 'scroll') return <View style={[styles.bar, styles.ruled, style]}>{tabs}</View>;
  return (
    <ScrollView
      {...inSight.row}
      showsVerticalScrollIndicator={false}
      style={[styles.scroll, style]}
      contentContainerStyle={styles.content}
    >
      {tabs}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-around', height: 40 },
  ruled: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: viewStyle.colours.tabLine,
  },
  // A sideways list else takes all the height that its column has left.
  scroll: { flexGrow: 0, flexShrink: 0, height: 40 },
  content: { height: 40 },
  tab: { flexShrink: 1 },
  wide: { flexShrink: 0, maxWidth: 140, paddingHorizontal: 12 },
  equal: { flex: 1 },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1, fontSize: 14, textAlign: 'center' },
  glyph: { marginLeft: 4, fontSize: 8 },
  line: { height: 2 },
  inset: { marginHorizontal: 10 },
});
