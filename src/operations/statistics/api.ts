import { LabelType, queryLabels } from '../../shared/labels/api';
import { given } from '../../services/request/envelope';
import { sortBy, type Page } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import { saveMe } from '../../services/staff';
import type { Period } from '../../services/values/periods';
import type {
  BrowseDayRecord,
  ClueCounts,
  ContractCounts,
  ContractStateCount,
  OperateDayRecord,
  Product,
  SurveyRow,
} from './records';

/** A bound of a period; one that was typed travels as the text of its digits. */
export type Bound = number | string;

/* The filters' choices */

/** The services for which contracts are made. */
export async function queryProducts(): Promise<Product[]> {
  const query = { cateId: 11, pageNum: 0, pageSize: 500, state: 1 };
  return (await ask<Page<Product>>('/b/product/queryPageList', query))?.dataList ?? [];
}

export const querySources = () => queryLabels(LabelType.clueSource, { pageSize: 100 });
export const queryClueLabels = () => queryLabels(LabelType.clue, { pageNum: 0, pageSize: 500 });

/* The figures */

export async function querySurvey({ start, end }: Period): Promise<SurveyRow[]> {
  const answer = await ask<Page<SurveyRow>>('/b/statistics/surveyPageList', {
    minTime: start,
    maxTime: end,
    pageNum: 0,
    pageSize: 99999999,
    sortInfos: sortBy('addTime'),
  });
  return answer?.dataList ?? [];
}

/** Whether the user gets the day's figures as a message every evening. */
export const savePushToggle = async (isOn: boolean) =>
  given(await saveMe({ pushStatisticsToggle: isOn ? 1 : 0 }));

export const queryContractStates = async (query: {
  belongUserId: Id;
  minTime: Bound;
  maxTime: Bound;
  productId: Id;
  source: string;
}) => (await ask<ContractStateCount[] | null>('/b/statistics/contractStatistics', query)) ?? [];

export const queryClueCounts = (
  query: ChartFilter | { source: string; lab: string; addUserId?: Id },
) => ask<ClueCounts | null>('/b/clue/countStatistics', query);

/** What the charts are narrowed by; a field that was never chosen is absent. */
export interface ChartFilter {
  minAddTime?: Bound;
  maxAddTime?: Bound;
  addTimeRange?: number;
  userName?: string;
  addUserId?: Id;
  productId?: Id;
  jobIntensionsList?: string[];
}

export const queryContractCounts = (filter: ChartFilter) =>
  ask<ContractCounts | null>('/b/contract/countStatistics', filter);

export const queryBrowseDays = async ({ start, end }: Period) =>
  (await ask<BrowseDayRecord[] | null>('/b/statistics/browseStatistics', {
    minOperateTime: start,
    maxOperateTime: end,
  })) ?? [];

export const queryOperateDays = async (query: { module: number; month: number; year: number }) =>
  (await ask<Page<OperateDayRecord>>('/b/operatestatistics/queryList', query))?.dataList ?? [];
