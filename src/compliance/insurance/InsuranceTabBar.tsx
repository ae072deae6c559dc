import { StyleSheet, View } from 'react-native';
import type { TabViewBarProps } from '../../kit/bars/useTabsShown';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

/** Tabs that look like buttons, for a choice within a tab. */
export const InsuranceTabBar = ({ tabs, activeTab, goToPage }: TabViewBarProps) => (
  <View style={styles.bar}>
    {tabs.map((name, index) => {
      const isActive = index === activeTab;
      return (
        <TouchableOpacity
          key={index}
          accessibilityRole="tab"
          accessibilityLabel={name}
          accessibilityState={{ selected: isActive }}
          style={[styles.tab, isActive && viewStyle.style.selectState]}
          onPress={() => goToPage(index)}
        >
          <Text numberOfLines={1} style={[styles.name, isActive && styles.active]}>
            {name}
          </Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const { text, space, radius, grey, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: space.edge / 2,
    backgroundColor: background.white,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: height.chip,
    marginHorizontal: 6,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  name: { ...text.body, fontWeight: '500', color: font.color.c666 },
  active: { fontWeight: '700', color: font.color.main },
});
