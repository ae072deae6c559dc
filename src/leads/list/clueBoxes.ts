/*
 * Defines the boxes of the customers tab as data: the lead state each one asks for, the count it
 * shows and its quick filters. `queryBox` joins a box and a filter, given by position, with the
 * remaining query and sends it. The time bounds are functions of `now`, worked out when a request
 * is made, and they come out as milliseconds. The sort options at the end are built from three
 * fields in two directions.
 */
import { sortBy, type SortInfo } from '../../services/request/page';
import { dayjs, mondayOf } from '../../services/values/dates';
import type { ClueCounts, FollowCounts } from '../api';
import { ClueState } from '../../shared/lead/clueState';
import { queryClues, type ClueFilters } from '../../shared/lead/api';

type Time = ReturnType<typeof dayjs>;

interface ClueBox {
  name: string;
  state: ClueState;
  /**
   * Key of this box's number in the answer of `countClues`.
   */
  count: keyof ClueCounts;
  /**
   * Chosen by position, and 0 is the choice at first, so the filter for all leads has to stay in
   * front.
   */
  filters: readonly QuickFilter[];
}

export interface QuickFilter {
  name: string;
  /**
   * Key of the number shown on the filter. Several boxes use the same key, as the badges are asked
   * separately for each state.
   */
  badge: keyof FollowCounts;
  /** Made for each request: the customers tab lives for days. */
  param?: (now: Time) => ClueFilters;
}

const startOf = (day: Time) => day.startOf('day').valueOf();
/**
 * The last millisecond of the day, so that an upper bound still includes that whole day.
 */
const endOf = (day: Time) => day.endOf('day').valueOf();
const daysBefore = (now: Time, days: number) => now.subtract(days, 'day');

const thisMonth = (now: Time) => ({ minAddTime: now.startOf('month').valueOf() });
const thisWeek = (now: Time) => ({ minAddTime: startOf(mondayOf(now)) });
/**
 * Goes to the first of the month before stepping back: 5 January 2027 becomes 1 January, then 1
 * December 2026, and the end is the last millisecond of 31 December.
 */
function lastMonth(now: Time) {
  const month = now.startOf('month').subtract(1, 'month');
  return { minAddTime: month.valueOf(), maxAddTime: month.endOf('month').valueOf() };
}
/**
 * Counts from this week's Monday. On 1 June 2026, a Monday, 7 days back is 25 May and 1 day back
 * is Sunday 31 May, taken to its end.
 */
function lastWeek(now: Time) {
  const monday = mondayOf(now);
  return {
    minAddTime: startOf(daysBefore(monday, 7)),
    maxAddTime: endOf(daysBefore(monday, 1)),
  };
}

/**
 * `bound` decides whether the third day back is included. On 10 June, `startOf` gives 7 June
 * 00:00, while `endOf` also lets in leads last followed during 7 June.
 */
const notFollowed = (bound: (day: Time) => number): QuickFilter => ({
  name: '超3天未跟进',
  badge: 'unFollowNum',
  param: (now) => ({ maxFollowTime: bound(daysBefore(now, 3)) }),
});
const openFilters: QuickFilter[] = [
  {
    name: '近3天分配',
    badge: 'assignNum',
    // Starts at midnight three days back: on 10 June that is 7 June 00:00, so today comes on top
    // of three full days.
    param: (now) => ({ minAssignTime: startOf(daysBefore(now, 3)) }),
  },
  {
    name: '今日联系',
    badge: 'todayContractNum',
    param: (now) => ({ minNextFollowTime: startOf(now) }),
  },
  { name: '本月录入', badge: 'currentMonthNum', param: thisMonth },
  { name: '上月录入', badge: 'preMonthNum', param: lastMonth },
  { name: '本周录入', badge: 'currentWeekNum', param: thisWeek },
  { name: '上周录入', badge: 'preWeekNum', param: lastWeek },
];
/**
 * Has no `param`, so the state of the box is the sole limit that `queryBox` adds.
 */
const all = (name: string): QuickFilter => ({ name, badge: 'totalNum' });
const service = (name: string, badge: keyof FollowCounts, serviceState: number) => ({
  name,
  badge,
  // Filters by a fixed service state and ignores the time it is given.
  param: () => ({ serviceState }),
});

/** The boxes of the customers tab, each with its quick filters. */
export const clueBoxes: readonly ClueBox[] = [
  {
    name: '待跟进线索',
    state: ClueState.waiting,
    count: 'unContactNum',
    filters: [all('全部线索'), notFollowed(startOf), ...openFilters],
  },
  {
    name: '跟进中潜客',
    state: ClueState.following,
    count: 'followingNum',
    filters: [all('全部线索'), notFollowed(endOf), ...openFilters],
  },
  {
    name: '已签约客户',
    state: ClueState.signed,
    count: 'signedNum',
    filters: [
      all('全部客户'),
      service('服务中', 'inServiceNum', 1),
      service('将要服务', 'willServiceNum', 2),
      service('快到期', 'expireServiceNum', 3),
      service('服务结束', 'endServiceNum', 4),
      service('未登记合同', 'unregisteredServiceNum', 5),
      {
        name: '今日联系',
        badge: 'todayContractNum',
        param: (now) => ({ minNextFollowTime: startOf(now), maxNextFollowTime: endOf(now) }),
      },
    ],
  },
  {
    name: '失效公共池',
    state: ClueState.lapsed,
    count: 'cancelNum',
    filters: [
      all('全部客户'),
      {
        name: '近5天跟进过',
        badge: 'followNum',
        param: (now) => ({ minFollowTime: startOf(daysBefore(now, 5)) }),
      },
      {
        name: '本月录入',
        badge: 'currentMonthNum',
        param: (now) => ({ ...thisMonth(now), maxAddTime: endOf(now) }),
      },
      { name: '本周录入', badge: 'currentWeekNum', param: thisWeek },
      { name: '上月录入', badge: 'preMonthNum', param: lastMonth },
    ],
  },
];

/**
 * `state` is taken out of the type because the box decides it.
 */
interface BoxQuery extends Omit<Parameters<typeof queryClues>[0], 'state'> {
  /** Positions of the box and of its quick filter. */
  box: number;
  filter: number;
}

/** A page of a box's leads. */
export function queryBox({ box, filter, ...query }: BoxQuery) {
  // Box and filter were split off above, so the positions themselves are not sent. State and
  // filter bounds are spread after `query` and win over equal keys in it; a filter without `param`
  // spreads undefined, which adds nothing.
  const { state, filters } = clueBoxes[box]!;
  return queryClues({ ...query, state, ...filters[filter]!.param?.(dayjs()) });
}

/** Position of the box whose leads belong to nobody. */
export const POOL = 3;
/**
 * Has to follow the order of `clueBoxes`: moving a box there without changing this position would
 * give its rows the wrong tags.
 */
export const SIGNED = 2;

export interface ClueSortOption {
  text: string;
  /**
   * Distinguishes the options, and serves as their key when they are listed.
   */
  value: number;
  param: { sortInfos: SortInfo[] };
}

/**
 * Each field gives two neighbouring options, with values 2 and 3 for the second field. The first
 * option must stay the `optTime` order without a direction: the tab marks it at first and loads by
 * the same order before anything is chosen.
 */
export const clueSorts: ClueSortOption[] = [
  { text: '按更新时间', field: 'optTime' },
  { text: '按录入时间', field: 'addTime' },
  { text: '按关系时间', field: 'followTime' },
].flatMap(({ text, field }, index) => [
  { text: `${text}-新的排前`, value: 2 * index, param: { sortInfos: sortBy(field) } },
  { text: `${text}-旧的排前`, value: 2 * index + 1, param: { sortInfos: sortBy(field, 'asc') } },
]);
