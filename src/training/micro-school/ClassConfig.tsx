/*
 * Lists the course settings of a company as rows that each lead to a screen of their own. The rows
 * come from one table of titles and routes, so another setting is one more pair there.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';

/**
 * `as const` keeps the routes as literal names instead of plain strings. They also serve as React
 * keys, so no route may appear twice.
 */
const entries = [
  ['“我的网校”售卖课程配置', 'RecordClassManager'],
  ['家政员转售课程奖励配置', 'ReferralSetting'],
  ['学员浏览录播课程情况通知设置', 'NotificationSetting'],
] as const;

/** What a company can set for its courses. */
export const ClassConfig = ({ navigation }: ScreenProps<'ClassConfig'>) => (
  <ScrollView style={viewStyle.style.page}>
    {entries.map(([title, route]) => (
      <TouchableOpacity
        key={route}
        accessibilityRole="button"
        style={styles.row}
        onPress={() => pageTool.navigateByName(navigation, route)}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <RowArrow />
      </TouchableOpacity>
    ))}
  </ScrollView>
);

const { text, space, background } = viewStyle;

/**
 * The title takes the width that is left, which keeps the arrow at the right edge and cuts a long
 * title short.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    height: 56,
    marginTop: space.block,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  title: { ...text.row, flex: 1 },
});
