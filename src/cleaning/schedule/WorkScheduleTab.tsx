import { useMemo, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { searchTerm } from '../../kit/form/items/inputText';
import { useLatest } from '../../kit/useLatest';
import { Icon } from '../../look/Icon';
import { PagedRows } from '../../kit/list/PagedRows';
import { ListFooter } from '../../kit/list/ListFooter';
import { usePages } from '../../kit/list/usePages';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useToday } from '../../kit/time/useToday';
import { settings } from '../../config/settings';
import { dayjs } from '../../services/values/dates';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { ClientSearchBar } from '../pieces/ClientSearchBar';
import { type AuntCleanServiceSchedule, querySchedule } from './api';
import type { ServiceProduct } from '../service-items/records';
import { AuntDayWorkModal } from './AuntDayWorkModal';
import { daysFrom, NAME_WIDTH, rulerHours, twoHoursIn } from './scheduleDays';
import { ROW_HEIGHT, ScheduleRow } from './ScheduleRow';
import { ServiceProductFilter } from './ServiceProductFilter';

const grid = { uri: `${settings.hosts.objectStore}/quelocloud/img/work_bg.png` };

/** Who works when, for one day of the coming two weeks. */
export function WorkScheduleTab({ navigation }: { navigation: Navigation }) {
  const [searchText, setSearchText] = useState<string>();
  const [products, setProducts] = useState<ServiceProduct[]>([]);
  const [isFiltering, setFiltering] = useState(false);
  const [chosenDay, setChosenDay] = useState<string>();
  const [opened, setOpened] = useState<AuntCleanServiceSchedule>();
  const [isOpen, setOpen] = useState(false);
  const twoHours = twoHoursIn(useWindowDimensions().width);

  const today = useToday(navigation);
  const days = useMemo(() => daysFrom(today), [today]);
  // The date stays when the strip moves on at midnight, until it has gone by.
  const day = days.find(({ startTime }) => startTime === chosenDay) ?? days[0]!;
  const pages = usePages(
    {
      phoneAndName: searchText,
      jobIntensionsList: products.map(({ id }) => id),
      startTime: dayjs(day.startTime).valueOf(),
      endTime: dayjs(day.endTime).valueOf(),
    },
    querySchedule,
    { quiet: true },
  );
  const open = useLatest((work: AuntCleanServiceSchedule) => {
    setOpened(work);
    setOpen(true);
  });

  return (
    <View style={viewStyle.style.page}>
      <WorkerSearch
        onSearch={(text) => (text === searchText ? pages.refresh() : setSearchText(text))}
      >
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.filter}
          onPress={() => setFiltering(true)}
        >
          <Icon iconCode={glyphs.filter} style={styles.filterGlyph} />
          <Text style={viewStyle.text.body}>筛选</Text>
        </TouchableOpacity>
      </WorkerSearch>
      <ScrollView
        horizontal
        scrollsToTop={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.days}
      >
        {days.map((each) => {
          const isChosen = each === day;
          return (
            <TouchableOpacity
              key={each.text}
              accessibilityRole="tab"
              accessibilityState={{ selected: isChosen }}
              style={styles.day}
              onPress={() => setChosenDay(each.startTime)}
            >
              <Text style={[styles.dayText, isChosen && styles.chosenDay]}>{each.text}</Text>
              <View style={styles.divider} />
            </TouchableOpacity>
          );
        })}
      </ScrollView>
      <View style={styles.ruler}>
        {rulerHours.map((hour) => (
          <Text key={hour} style={[styles.hour, { width: twoHours }]}>
            {`${hour}:00`}
          </Text>
        ))}
      </View>
      <View style={styles.lines}>
        <Image source={grid} resizeMode="stretch" style={styles.grid} />
        <PagedRows
          pages={pages}
          cellHeight={ROW_HEIGHT}
          line
          // Its words would lie on the grid; only a failed page needs them.
          footer={pages.state === 'nextFailed' && <ListFooter pages={pages} />}
          renderItem={(work) => (
            <ScheduleRow work={work} day={day} twoHours={twoHours} onPress={open} />
          )}
        />
      </View>
      <ServiceProductFilter
        visiable={isFiltering}
        selectProList={products}
        onClose={() => setFiltering(false)}
        onSelectPro={(chosen) => {
          setFiltering(false);
          setProducts(chosen);
        }}
      />
      <AuntDayWorkModal
        visiable={isOpen}
        workTime={day}
        auntWork={opened}
        onClose={() => setOpen(false)}
        onSelectWork={({ id }) => {
          setOpen(false);
          pageTool.navigate(navigation, 'WorkOrderDetail', { serverOrderId: id });
        }}
      />
    </View>
  );
}

interface WorkerSearchProps {
  onSearch: (text: string) => void;
  children: ReactNode;
}

/** Holds what is typed: the rows below are not drawn for each letter. */
function WorkerSearch({ onSearch, children }: WorkerSearchProps) {
  const [typed, setTyped] = useState('');
  return (
    <ClientSearchBar
      placeholder="请输入家政员手机号姓名"
      searchText={typed}
      onChange={setTyped}
      onSubmit={() => onSearch(searchTerm(typed))}
    >
      {children}
    </ClientSearchBar>
  );
}

const { text, space, height, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    height: '100%',
    paddingLeft: space.edge,
  },
  filterGlyph: { marginRight: space.line, fontSize: 16, color: font.color.c333 },
  days: { flexGrow: 0, height: height.bar, backgroundColor: background.white },
  day: { flexDirection: 'row', alignItems: 'center', height: height.bar },
  dayText: {
    ...text.body,
    marginHorizontal: space.edge,
    borderBottomWidth: 2,
    borderBottomColor: background.transparent,
  },
  chosenDay: { color: font.color.main, borderBottomColor: font.color.main },
  divider: { width: 1, height: 14, backgroundColor: grey.line },
  ruler: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingVertical: 5,
    backgroundColor: background.E5E5E5,
  },
  hour: { ...text.note, textAlign: 'center' },
  lines: { flex: 1, backgroundColor: background.white },
  grid: { position: 'absolute', top: 0, bottom: 0, left: NAME_WIDTH, right: 0 },
});
