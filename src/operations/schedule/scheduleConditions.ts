/*
 * Describes the tabs over the schedule board and turns what is chosen in them into the body of the
 * board's query. A tab with a `conditionFiled` sends the value of its chosen option under that
 * name, while the sort tab sends the option's `valueConfig`. Service types and the wider worker
 * filter have no options here; their choices arrive in `BoardFilters`. `scheduleQuery` merges all
 * of these, and a later part wins over an earlier one.
 */
import type { ConditionItem, ConditionOption } from '../../kit/condition/conditions';
import { sortBy } from '../../services/request/page';
import type { AuntFilterNewSelect, Option } from '../../shared/worker/filterRecords';
import type { ScheduleQuery } from './api';
import type { BoardMonth } from './scheduleBars';

/** What the board is narrowed by, besides the choices in its tabs. */
export interface BoardFilters {
  /**
   * The query gets their texts, not their values.
   */
  types: Option[];
  /** "YYYY-MM-DD", until when workers are wanted. */
  date: string;
  more?: AuntFilterNewSelect;
}

const SERVICE_TYPE = 'serviceType';
export const MORE = 'more';
export const DATE = '日期';
const SORT = '排序';
/**
 * Stands for no restriction; an option with this value adds no field to the query.
 */
const ANY = -1;
/**
 * Negative like `ANY`, so it cannot be mistaken for a number of days.
 */
export const PICK_DATE = -2;

const any = { text: '不限', value: ANY };

/** The tabs over the board. */
export const scheduleConditions = (): ConditionItem[] => [
  { name: '服务类型', selectType: SERVICE_TYPE, items: [] },
  {
    name: DATE,
    conditionFiled: 'time',
    needAllItem: false,
    items: [any, { text: '选择年月日', value: PICK_DATE }],
  },
  {
    name: '时长',
    conditionFiled: 'timeLength',
    needAllItem: false,
    items: [
      any,
      { text: '22天', value: 22 },
      { text: '26天', value: 26 },
      ...[1, 2, 3, 4, 5, 6].map((months) => ({ text: `${months}个月`, value: 30 * months })),
      { text: '1年', value: 360 },
    ],
  },
  {
    name: SORT,
    needAllItem: false,
    items: [
      { text: '按照家政员录入时间从远到近', value: 0, valueConfig: sortBy('addTime', 'asc') },
      { text: '按照家政员录入时间从近到远', value: 1, valueConfig: sortBy('addTime') },
      { text: '按照家政员工资从高到低', value: 2, valueConfig: sortBy('skills.salary') },
      { text: '按照家政员工资从低到高', value: 3, valueConfig: sortBy('skills.salary', 'asc') },
    ],
  },
  { name: '更多条件', selectType: MORE, items: [] },
];

/**
 * Tabs are found by their visible title, so a title and its constant must stay the same.
 */
const chosenOf = (conditions: ConditionItem[], title: string): ConditionOption | undefined =>
  conditions.find(({ name }) => name === title)?.selectedItem;

/** What the worker filter hands back, in the fields of the query. */
const workerFields = (more: AuntFilterNewSelect = {}) => ({
  chineseZodiac: more.chinese?.text,
  composite: more.composite?.map(({ text }) => text),
  constellation: more.constellation,
  education: more.education?.text,
  minAge: more.age?.value?.[0],
  maxAge: more.age?.value?.[1],
  nation: more.nation?.text,
  nativePlaceList: more.nativePlaceList,
  nativePlaceCityList: more.nativePlaceList,
  // 0 stands for women and must be sent.
  sex: String(more.sex?.value) === '-99' ? '' : more.sex?.value,
  workTime: more.workTime?.text,
  jobStatus: more.jobStatus?.text,
  salaryLevel: more.salaryLevel?.value,
});

/**
 * Leaves out `pageNum`, which the caller has to add for each page.
 */
export function scheduleQuery(
  board: BoardMonth,
  conditions: ConditionItem[],
  { types, date, more }: BoardFilters,
): Omit<ScheduleQuery, 'pageNum'> {
  // With "26天" chosen this gives `timeLength: 26`; "不限" gives nothing. The date tab is skipped
  // once a real date is set, since that goes out as `endTime`.
  const fields = conditions
    .filter(({ name }) => !(name === DATE && date))
    .flatMap(({ conditionFiled: field, selectedItem }) =>
      field && selectedItem && selectedItem.value !== ANY ? [[field, selectedItem.value]] : [],
    );
  // An empty list of types or an empty date spreads to nothing, so the field is absent instead of
  // empty.
  return {
    ...board,
    pageSize: 20,
    sortInfos: chosenOf(conditions, SORT)?.valueConfig ?? [],
    ...workerFields(more),
    ...Object.fromEntries(fields),
    ...(types.length > 0 && { jobIntensionsList: types.map(({ text }) => text) }),
    ...(date && { endTime: date }),
  };
}
