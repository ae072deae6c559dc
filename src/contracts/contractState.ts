import { viewStyle } from '../look/viewStyle';

const { green, orange, c999 } = viewStyle.font.color;
const { paused, alarm } = viewStyle.colours;

/** What becomes of a contract; each state is the number of its place. */
export const StatusArray = [
  { state: 0, title: '已签约', color: green },
  { state: 1, title: '服务中', color: orange },
  { state: 2, title: '已取消', color: c999 },
  { state: 3, title: '已暂停', color: paused },
  { state: 4, title: '已完成', color: alarm },
] as const;

/** A contract without a state has been signed and no more; one that the table lacks has no name. */
export const statusOf = (state?: number | string | null) => StatusArray[Number(state ?? 0)];

/** What the screen that changes a contract's state does. */
export enum ChangeContractStateOperation {
  start = 0,
  finish = 1,
  pause = 2,
  cancel = 3,
}

/** Choices of the days that a worker works in a month. */
export const monthWorkDay = [...Array.from({ length: 31 }, (_, index) => index + 1), 42, 52];
