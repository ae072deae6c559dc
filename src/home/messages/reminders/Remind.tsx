/*
 * Shows reminders in two tabs, pending and expired, each a list with a tag filter of its own. The
 * tab bar carries the chips, which show and set the filter of the tab in front, and a button that
 * opens the sheet for a new reminder. The tags are loaded once here and serve both as chips and as
 * the source of the row colours.
 */
import { useState } from 'react';
import { ChipsRow } from '../../../kit/form/rows';
import { StyleSheet, View } from 'react-native';
import { getRootState } from '../../../services/navigation/navigationRef';
import { SegmentTabBar } from '../../../kit/bars/SegmentTabBar';
import { TabView } from '../../../kit/bars/TabView';
import { Icon } from '../../../look/Icon';
import { TouchableOpacity } from '../../../look/primitives';
import { navBarToStatusBar } from '../../../look/device';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { AddRemindModal } from '../../../shared/reminders/AddRemindModal';
import { RemindState } from './api';
import { RemindList } from './RemindList';
import { useReminderTags } from '../../../shared/reminders/useReminderTags';

/** The shop's to-do reminders, pending and expired. */
export function Remind({ navigation }: ScreenProps<'Remind'>) {
  // Until the tags have come, or if they fail, the only chip is the one for all, and the rows take
  // their default colour.
  const tags = useReminderTags('请求失败').value ?? [];
  // This number is also the index into the filters, so the value of RemindState.pending has to
  // match the position of the first page.
  const [tab, setTab] = useState<number>(RemindState.pending);
  // The first belongs to the pending tab, the second to the expired one. An empty name means every
  // tag. Each tab keeps its own name while the other is in front.
  const [filters, setFilters] = useState([{ name: '' }, { name: '' }]);
  /** Each opening of the sheet is a record of its own. */
  const [sheet, setSheet] = useState<object>();

  // Both lists get a new filter, and so load anew, whichever tab the chip was chosen on.
  const choose = (name: string) =>
    setFilters(filters.map((held, index) => ({ name: index === tab ? name : held.name })));

  // Turns the tags into a lookup from text to colour: content A with color red gives { A: 'red' }.
  // Should two tags share a text, the later colour wins.
  const list = {
    navigation,
    tagColorConfig: Object.fromEntries(tags.map(({ content, color }) => [content, color])),
  };
  // The sheet is visible while a record is held. Its callback compares records by identity, so two
  // openings differ although both objects are empty. If one sheet was closed and another opened
  // before the first was answered, the records don't match and the new sheet stays.
  return (
    <View style={styles.page}>
      <TabView
        onChangeTab={setTab}
        pages={[
          {
            title: '待办提醒',
            view: <RemindList {...list} type={RemindState.pending} filter={filters[0]!} />,
          },
          {
            title: '过期提醒',
            view: <RemindList {...list} type={RemindState.expired} filter={filters[1]!} />,
          },
        ]}
        renderTabBar={(bar) => (
          <SegmentTabBar
            {...bar}
            tabActiveTextSize={14}
            needGoBackBtn
            goBack={() => pageTool.goBack(navigation, getRootState())}
            rightView={
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel="添加提醒"
                style={styles.add}
                onPress={() => setSheet({})}
              >
                <Icon iconCode={glyphs.plus} style={styles.plus} />
              </TouchableOpacity>
            }
            otherView={
              <ChipsRow
                hasTick={false}
                folded={4}
                options={[{ text: '全部', value: '' }, ...tags.map(({ content }) => content)]}
                value={filters[tab]!.name}
                onChange={choose}
              />
            }
          />
        )}
      />
      <AddRemindModal
        visible={!!sheet}
        close={() => setSheet(undefined)}
        // The answer to an earlier one leaves the sheet that is open by now.
        callback={() => setSheet((open) => (open === sheet ? undefined : open))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: navBarToStatusBar(),
    backgroundColor: viewStyle.background.white,
  },
  add: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40 },
  plus: { fontSize: 25, color: viewStyle.font.color.c333 },
  chosen: { fontWeight: 'bold' },
});
