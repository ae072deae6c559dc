import { StyleSheet, View } from 'react-native';
import type { TabViewBarProps } from '../../kit/bars/useTabsShown';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

/** Titles that share the width. */
export const SmsTabBar = ({ tabs, activeTab, goToPage }: TabViewBarProps) => (
  <View style={styles.bar}>
    {tabs.map((title, index) => (
      <TouchableOpacity
        key={title}
        accessibilityRole="tab"
        accessibilityState={{ selected: index === activeTab }}
        style={styles.tab}
        onPress={() => goToPage(index)}
      >
        <Text style={[viewStyle.text.label, index === activeTab && styles.active]}>{title}</Text>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 48, backgroundColor: viewStyle.background.white },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  active: { color: viewStyle.font.color.main },
});
