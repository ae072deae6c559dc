/*
 * Shows a company's course earnings above a paged list of orders that can be narrowed by payment,
 * employee, course and period. All narrowing lives in one state, chosen; each press merges a
 * change into it through narrow. From it one filter is derived on each render, which feeds both
 * the list and its statistics, so the two speak of the same orders. The earnings on the card are
 * asked without any filter. Whether amounts are hidden is held here too and passed to card, hint
 * and orders alike.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLatest } from '../../kit/useLatest';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { usePages } from '../../kit/list/usePages';
import { openSheet } from '../../kit/pickers/openSheet';
import { useLoad, type Load } from '../../kit/loading/useLoad';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { sortBy } from '../../services/request/page';
import type { Id } from '../../services/request/sent';
import { queryStaffForFilter } from '../../services/staff';
import {
  queryActiveCategories,
  queryEarnings,
  queryOrders,
  queryOrderStatistics,
  type OrderFilter,
  type OrderQuery,
} from './api';
import { EarningsCard } from './EarningsCard';
import { OrderCard } from './OrderCard';
import { OrderHint } from './OrderHint';
import { PeriodChooser } from './PeriodChooser';
import { boundsOf, type Period } from './periods';

interface Choice {
  text: string;
  /**
   * Must be unique within its list, since choose finds the pressed entry by it and takes the first
   * match.
   */
  value: string;
  /**
   * Spread into the query as it is; an empty object narrows nothing.
   */
  filter: Partial<OrderFilter>;
}

/** What the orders are narrowed by. */
interface Chosen {
  /**
   * 1 is the tab of paid orders and 0 that of unpaid ones. Being 0, it must not be tested as if it
   * meant "not chosen".
   */
  payState: 0 | 1;
  /** Missing until the staff is known: then it is everyone. */
  teacher?: Choice;
  course: Choice;
  /**
   * Undefined stands for all time: no bounds are then sent.
   */
  period?: Period;
}

/**
 * This and ALL_COURSES are recognised by identity when the hint is named. The lists must therefore
 * hold these very objects; a copy would be named in the hint like a real filter.
 */
const EVERYONE: Choice = { text: '全部员工', value: '-1', filter: {} };
const ALL_COURSES: Choice = { text: '全部课程', value: '-1', filter: {} };
/**
 * Live courses are told by their type alone, without a category, whereas the categories below go
 * with type 1.
 */
const LIVE: Choice = { text: '直播课', value: '-100', filter: { courseType: 2 } };
const tabs = [
  ['已支付订单', 1],
  ['未支付订单', 0],
] as const;

const NAMELESS = '**';

/**
 * With no staff the list is empty instead of holding only EVERYONE, so that choose asks again
 * rather than opening a sheet with nothing to pick.
 */
const staffChoices = async (): Promise<Choice[]> => {
  const staff = await queryStaffForFilter();
  const people = staff.map(({ id, name }) => {
    const value = String(id ?? '');
    return { text: name || NAMELESS, value, filter: { teacherId: value } };
  });
  return people.length ? [EVERYONE, ...people] : [];
};

const courseChoices = async (): Promise<Choice[]> => {
  const categories = await queryActiveCategories();
  const groups = categories.map(({ id, name }) => ({
    text: name || NAMELESS,
    value: String(id ?? ''),
    filter: id ? ({ courseCateId: id, courseType: 1 } as const) : {},
  }));
  // As with the staff, the fixed entries appear only around real ones. ALL_COURSES leads and LIVE
  // ends the list.
  return groups.length ? [ALL_COURSES, ...groups, LIVE] : [];
};

// "本周" ends with the moment of each question.
const queryOrdersIn = ({ period, ...query }: OrderQuery & { period?: Period }) =>
  queryOrders({ ...query, ...(period && boundsOf(period)) });
/**
 * The bounds are worked out here, when the question is sent, and not while rendering. Without a
 * period the spread adds nothing.
 */
const queryStatisticsIn = (
  period: Period | undefined,
  query: Parameters<typeof queryOrderStatistics>[0],
) => queryOrderStatistics({ ...query, ...(period && boundsOf(period)) });

/** What the company has earned with its courses, and the orders behind it. */
export function OnlineTrainEarnings({ navigation }: ScreenProps<'OnlineTrainEarnings'>) {
  const earnings = useLoad(queryEarnings, [], { quiet: true });
  const staff = useLoad(staffChoices, [], { onlyAfterChange: true });
  const courses = useLoad(courseChoices);
  const [isHidden, setHidden] = useState(false);
  // Starts with paid orders of all courses, for everyone and for all time.
  const [chosen, setChosen] = useState<Chosen>({ payState: 1, course: ALL_COURSES });
  const [isPeriodOpen, setPeriodOpen] = useState(false);

  // Merges into the state held at that moment, so fields that are not named survive. A field named
  // with undefined is cleared, which is how a period can be taken back.
  const narrow = (next: Partial<Chosen>) => setChosen((held) => ({ ...held, ...next }));
  // Until someone is chosen, the first entry stands in, which is EVERYONE once the staff is there.
  // Its filter is empty, so the arrival of the staff does not change what is asked.
  const { payState, course, period, teacher = staff.value?.[0] } = chosen;
  // For paid orders, teacher "12" and category 7 this gives payState 1, teacherId "12",
  // courseCateId 7 and courseType 1.
  const filter: OrderFilter = { payState, ...teacher?.filter, ...course.filter };
  // The period travels as an argument of its own, because its bounds are only worked out in
  // queryStatisticsIn.
  const statistics = useLoad(queryStatisticsIn, [period, { pageNum: 0, ...filter }], {
    quiet: true,
    choice: chosen,
  });
  // Paid orders are sorted by when they were paid, unpaid ones by when they were added, the newest
  // first in both.
  const pages = usePages(
    {
      pageSize: 10,
      ...filter,
      period,
      sortInfos: sortBy(payState ? 'payTime' : 'addTime', 'desc'),
    },
    queryOrdersIn,
    { quiet: true, choice: chosen },
  );
  const openResume = useLatest((id: Id) =>
    pageTool.navigate(navigation, 'AuntDetail', { id, goPrePage: true }),
  );
  // The hint is drawn with the first order, found by identity, and not in the header. An empty
  // list therefore shows no hint, only its own text.
  return (
    <View style={viewStyle.style.page}>
      <PagedSectionList
        pages={pages}
        renderItem={(order) => (
          <>
            {order === pages.rows[0] && (
              <OrderHint
                isPaidTab={!!payState}
                names={[
                  teacher === EVERYONE ? undefined : teacher?.text,
                  course === ALL_COURSES ? undefined : course.text,
                  period?.name,
                ]}
                statistics={statistics.value}
                isHidden={isHidden}
              />
            )}
            <OrderCard
              order={order}
              isPaidTab={!!payState}
              isHidden={isHidden}
              onResume={openResume}
            />
          </>
        )}
        emptyText="暂无数据"
        onRefresh={() => {
          // Where the list does not take the refresh, the figures are not asked again either.
          if (!pages.refresh()) return;
          earnings.load();
          statistics.load();
        }}
        header={
          <EarningsCard
            earnings={earnings.value}
            isHidden={isHidden}
            onHide={() => setHidden(!isHidden)}
            onSettings={() => pageTool.navigate(navigation, 'ReferralSetting')}
          />
        }
        bar={
          <View style={styles.bar}>
            <View style={styles.tabs}>
              {tabs.map(([title, state]) => {
                const isActive = state === payState;
                return (
                  <TouchableOpacity
                    key={state}
                    accessibilityRole="tab"
                    accessibilityLabel={title}
                    accessibilityState={{ selected: isActive }}
                    style={styles.tab}
                    onPress={() => narrow({ payState: state })}
                  >
                    <Text style={[styles.tabText, isActive && styles.activeText]}>{title}</Text>
                  </TouchableOpacity>
                );
              })}
            </View>
            <View style={styles.filters}>
              <Filter
                text={teacher?.text ?? '员工'}
                onPress={() => choose(staff, teacher, (next) => narrow({ teacher: next }))}
              />
              <Filter
                text={course.text}
                onPress={() => choose(courses, course, (next) => narrow({ course: next }))}
              />
              <Filter text={period?.name ?? '选择时间段'} onPress={() => setPeriodOpen(true)} />
            </View>
          </View>
        }
      />
      <PeriodChooser
        isOpen={isPeriodOpen}
        chosen={period}
        onChoose={(next) => narrow({ period: next })}
        onClose={() => setPeriodOpen(false)}
      />
    </View>
  );
}

/**
 * Opens the sheet only when there is something to pick. Otherwise the press serves as a retry: it
 * loads the choices again, unless they are already on their way, so repeated presses start no
 * second question. The sheet does not open by itself afterwards; that takes another press.
 */
function choose(from: Load<Choice[]>, chosen: Choice | undefined, take: (choice: Choice) => void) {
  const choices = from.value ?? [];
  if (choices.length) {
    // The sheet hands back only a value. The assertion holds as long as that value is one of the
    // choices just passed in.
    openSheet(choices, chosen?.value, (value) =>
      take(choices.find((each) => each.value === value)!),
    );
  } else if (from.state !== 'loading') from.load();
}

/**
 * One of the three buttons below the tabs. It shows the current choice, or a general word while
 * there is none.
 */
function Filter({ text: title, onPress }: { text: string; onPress: () => void }) {
  // Two dates stand in two lines, on the narrowest phones too.
  const size = useWindowDimensions().width < 360 ? text.note : text.body;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.filter} onPress={onPress}>
      <Text numberOfLines={2} style={[size, styles.filterText]}>
        {title}
      </Text>
      <Icon iconCode={glyphs.triangleDown} style={styles.down} />
    </TouchableOpacity>
  );
}

/**
 * Must stand before the styles, which read these presets as soon as the module runs. The
 * components above read them only when they render.
 */
const { text, space, height, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  bar: { backgroundColor: background.white },
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: grey.line },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', height: height.bar },
  tabText: text.row,
  activeText: { fontWeight: 'bold', color: font.color.main },
  filters: { flexDirection: 'row' },
  filter: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.line,
    height: height.bar,
    paddingHorizontal: space.line,
  },
  filterText: { flexShrink: 1, textAlign: 'center' },
  down: { fontSize: 12, color: font.color.c666 },
});
