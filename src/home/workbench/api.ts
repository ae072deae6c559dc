import { request } from '../../services/request/request';
import type { Sent } from '../../services/request/sent';
import { sortBy } from '../../services/request/page';
import type { ExclusiveServerInfo } from './ExclusiveServerModal';
import type { ActivityInfo, PrizeInfo } from '../../marketing/activity/records';
import type { WorkspaceTileGroup } from './tiles';

export const queryTiles = () =>
  request.post<{ treeContainer?: WorkspaceTileGroup[] | null } | null>(
    '/b/powergroup/queryTreeNew',
    { pid: 1, appType: 3, sortInfos: sortBy('sortNum', 'asc') },
  );

/** Who looks after the company. */
export const queryServer = () =>
  request.post<ExclusiveServerInfo | null>('/b/crmsystemservice/query', { random: Math.random() });

export const queryUnread = () =>
  request.post<Sent<{ siteMessageNum: number }> | null>('/b/message/queryUnRead', {});

/** What is on the company's account, in fen. */
export async function queryBalance(): Promise<number | null | undefined> {
  const answer = await request.post<Sent<{ balance: number }> | null>(
    '/b/acct/queryPlatformBalance',
    {},
  );
  // Nothing told: the balance stays as it is known.
  return answer ? answer.balance : Promise.reject();
}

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
  request.post<Figures | null>('/b/statistics/queryStatisticsCount', { timeType });

/** How often the user has signed in today. */
export const querySignIns = () =>
  request.get<Sent<{ todaySignCount: number }> | null>('/b/sign/getTodaySignCount', {});

/** The customers' mini program, with which screens share to it. */
export const queryCustomerProgram = () =>
  request.post<Sent<{ appId: string; originalId: string }> | null>(
    '/b/wechatconf/queryCustomerWechatConf',
  );

/** The prizes that the company has won by inviting others. */
export const queryPrizes = () => request.post<PrizeInfo | null>('/b/activity/prizedInfo');

/** The activity in which it can invite others. */
export const queryActivity = () => request.post<ActivityInfo | null>('/b/activity/queryAction');
