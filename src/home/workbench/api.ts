import { ask } from '../../services/request/request';
import type { Sent } from '../../services/request/sent';
import { sortBy } from '../../services/request/page';
import type { ActivityInfo, PrizeInfo } from '../../shared/activity/records';
import type { WorkspaceTileGroup } from './tiles';

export const queryTiles = () =>
  ask<{ treeContainer?: WorkspaceTileGroup[] | null } | null>('/b/powergroup/queryTreeNew', {
    pid: 1,
    appType: 3,
    sortInfos: sortBy('sortNum', 'asc'),
  });

export const queryUnread = () =>
  ask<Sent<{ siteMessageNum: number }> | null>('/b/message/queryUnRead', {});

/** 1 today, 2 this week, 3 this month. */
export type Period = 1 | 2 | 3;

/** Counts of a period; what is missing is 0. */
export type Figures = Sent<
  Record<
    'callPhoneCount' | 'feedbackCount' | 'browseCount' | 'auntCount' | 'clueCount' | 'orderCount',
    number
  >
>;

export const queryFigures = (timeType: Period) =>
  ask<Figures | null>('/b/statistics/queryStatisticsCount', { timeType });

/** How often the user has signed in today. */
export const querySignIns = () =>
  ask<Sent<{ todaySignCount: number }> | null>('/b/sign/getTodaySignCount', {}, { method: 'GET' });

/** The prizes that the company has won by inviting others. */
export const queryPrizes = () => ask<PrizeInfo | null>('/b/activity/prizedInfo');

/** The activity in which it can invite others. */
export const queryActivity = () => ask<ActivityInfo | null>('/b/activity/queryAction');
