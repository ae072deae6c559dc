/*
 * Ties each kind of chart to its states and fills in the counts of an answer. The order of the
 * table is that of the slices, the bars and the summary.
 */
import { viewStyle } from '../../../look/viewStyle';
import type { ClueCounts, ContractCounts } from '../records';

const { font, colours } = viewStyle;

/** 0 workers, 1 contracts, 2 leads. */
export type ChartKind = 0 | 1 | 2;

export interface ChartState {
  name: string;
  /**
   * A number whatever the answer holds for the field: missing or null gives 0, the text '12' gives
   * 12.
   */
  value: number;
  color: string;
}

type Counts = ContractCounts & ClueCounts;
type StateRow = [name: string, field: keyof Counts, color: string];

/**
 * Colours belong to the pair of kind and state: `signedNum` is blue among contracts, but has the
 * colour of done among leads.
 */
const states: Record<1 | 2, StateRow[]> = {
  1: [
    ['已签约', 'signedNum', colours.chartBlue],
    ['履行中', 'inProgressNum', colours.chartOngoing],
    ['已完成', 'completedNum', colours.chartDone],
    ['已取消', 'cancelledNum', font.color.c666],
  ],
  2: [
    ['待跟进', 'unContactNum', colours.alarm],
    ['跟进中', 'followingNum', colours.chartBlue],
    ['已面试', 'interviewedNum', colours.chartOngoing],
    ['已签约', 'signedNum', colours.chartDone],
    ['已失效', 'cancelNum', font.color.c666],
  ],
};

/** What the chart shows, in its order. */
export const chartStates = (kind: 1 | 2, counts?: Counts | null): ChartState[] =>
  states[kind].map(([name, field, color]) => ({
    name,
    value: Number(counts?.[field] ?? 0),
    color,
  }));
