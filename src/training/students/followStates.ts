import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import type { FollowCountSummary } from './records';

const { orange, green, main, c666 } = viewStyle.font.color;

interface FollowState {
  value: number;
  text: string;
  color: string;
}

/** The states of a student, in the order of all choosers. */
export const followStates: (FollowState & { count: keyof FollowCountSummary })[] = [
  { value: 0, text: '待跟进', color: orange, count: 'unFollowNum' },
  { value: 1, text: '跟进中', color: green, count: 'followingNum' },
  { value: 3, text: '已付费', color: main, count: 'paidNum' },
  { value: 2, text: '已失效', color: c666, count: 'cancelledNum' },
];

/** Never chosen for a student: only older follow-ups and the activities have it. */
const done: FollowState = { value: 4, text: '已完成', color: green };

export const followStateOf = (value?: number | null): FollowState =>
  [...followStates, done].find((state) => isSame(state.value, value)) ?? followStates[0]!;

/** What the list of activities calls the same states. */
export const activityStates = [followStates[0]!, followStates[1]!, done, followStates[3]!];
