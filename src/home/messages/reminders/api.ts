import { urlsOf, urlRow } from '../../../services/navigation/urlTable';
import type { Page, SortInfo } from '../../../services/request/page';
import { ask, set } from '../../../services/request/request';
import type { Sent } from '../../../services/request/sent';
import type { TaskRemind } from './records';
import { URLConfig_Message } from '../api';

export const URLConfig_Workspace = [
  urlRow(
    'queryWorkspaceContractMessageInfo',
    '/b/contract/countIndexStatistics',
    '查询工作合同统计信息',
    'workSpace',
  ),
];

const urls = urlsOf(URLConfig_Message, URLConfig_Workspace);

/** Whether a reminder's time is still to come. */
export enum RemindState {
  pending = 0,
  expired = 1,
}

export const queryReminders = (query: {
  pageNum: number;
  pageSize: number;
  state: RemindState;
  sortInfos: SortInfo[];
  /** Text of the tag, empty for all. */
  name?: string;
}) => ask<Page<TaskRemind>>(urls.queryRemindMessageList, query);

export const deleteReminder = (id: TaskRemind['id']) =>
  set<unknown>('/b/taskremind/delete', { id });

/** How many reminders are due between two times. */
export const countReminders = (query: { minAppointTime: number; maxAppointTime: number }) =>
  ask<number | null>(urls.queryRemidHintSize, query);

export type ContractCounts = Sent<{
  beExpireNum: number;
  beServiceNum: number;
  abnormalNum: number;
}>;

/** Contracts that end or begin within a week, and those with gaps in their insurance. */
export const countContracts = () =>
  ask<ContractCounts | null>(urls.queryWorkspaceContractMessageInfo, {
    day: 7,
  });
