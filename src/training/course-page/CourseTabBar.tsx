/*
 * Draws a row of tabs and marks the one at tabIndex. The bar keeps no state: a press only reports
 * its index through onTabChange, and the mark moves once the caller passes the new index back.
 * Layout is shared by both looks, while text colours and underline come from one of two style
 * sheets.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

interface CourseTabBarProps {
  tabArray?: string[];
  /**
   * Counts from 0. Without it, or outside the titles, no tab is marked.
   */
  tabIndex?: number;
  /** "average" shares the width; the other stands at the left on the theme colour. */
  tabStyle?: 'average' | 'unAverage';
  style?: StyleProp<ViewStyle>;
  /**
   * Also called when the shown tab is pressed again; callers must bear a repeated index.
   */
  onTabChange?: (index: number) => void;
}

/** The parts of a course. Its page holds which one is shown. */
export function CourseTabBar({
  tabArray = [],
  tabIndex,
  tabStyle = 'unAverage',
  style,
  onTabChange,
}: CourseTabBarProps) {
  const isAverage = tabStyle === 'average';
  return (
    <View style={[styles.bar, !isAverage && styles.filled, style]}>
      {tabArray.map((title, index) => {
        const isActive = index === tabIndex;
        // Both sheets need the same three keys, because the code below reads them without knowing
        // which one it holds.
        const look = isAverage ? average : left;
        return (
          <TouchableOpacity
            key={index}
            activeOpacity={1}
            accessibilityRole="tab"
            accessibilityLabel={title}
            accessibilityState={{ selected: isActive }}
            style={[styles.tab, isAverage && styles.equal]}
            onPress={() => onTabChange?.(index)}
          >
            <Text numberOfLines={1} style={isActive ? look.active : look.rest}>
              {title}
            </Text>
            {isActive && <View style={[styles.line, look.line]} />}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const { font, background, space, style: shared } = viewStyle;

/**
 * The underline is placed absolutely, so that marking a tab does not shift its title.
 */
const styles = StyleSheet.create({
  bar: { ...shared.borderBottom, flexDirection: 'row', backgroundColor: background.white },
  filled: { borderBottomWidth: 0, backgroundColor: font.color.main },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    paddingHorizontal: space.edge,
  },
  equal: { flex: 1, paddingHorizontal: 0 },
  line: { position: 'absolute', bottom: 0, height: 2 },
});

/**
 * The line has a width but no side, so the tab's alignItems centres it.
 */
const average = StyleSheet.create({
  active: { fontSize: 14, fontWeight: 'bold', color: font.color.main },
  rest: { fontSize: 14, color: font.color.c333 },
  line: { width: 56, backgroundColor: font.color.main },
});

/**
 * The sides equal the tab's own padding, which makes the line just as wide as the title.
 */
const left = StyleSheet.create({
  active: { fontSize: 14, fontWeight: 'bold', color: font.color.white },
  rest: { fontSize: 14, color: font.color.white_0_8 },
  line: { left: space.edge, right: space.edge, backgroundColor: background.white },
});
