import { activityPrizes } from './activity';
import { advertisementsAt } from './advertisements';
import { aunts } from './aunts';
import type { Employee } from './company';
import { contractRows } from './contractRecords';
import type { Database } from './database';
import type { Handlers } from './handlers';
import { leads } from './leads';
import { dayAt, monthsAgo, samplePicture, weeksAgo } from './sample';
import { visitsSince } from './visits';

/** When a period began: 1 today, 2 this week, 3 this month. */
const startOf = (period: number) =>
  period === 1 ? dayAt(0, '00:00') : period === 2 ? weeksAgo(0) : monthsAgo(0);

/** The company's figures of a period; those of people are counted from their records. */
function figuresSince(db: Database, start: number) {
  const added = (records: { addTime?: number | null }[]) =>
    records.filter(({ addTime }) => Number(addTime) >= start).length;
  return {
    ...visitsSince(start),
    auntCount: added(aunts(db)),
    clueCount: added(leads(db)),
    orderCount: added(contractRows(db)),
  };
}

/** Flags come back from the staff's form as texts. */
const isAdministrator = ({ adminFlag }: Employee) => Number(adminFlag) === 1;

const prizes = [
  { count: 500, description: '条营销短信', info: '邀请 1 家公司注册', page: 19 },
  { count: 2, description: '次法律咨询', info: '邀请 1 家公司认证', page: 20 },
];

export const workbench: Handlers = {
  '/b/crmsystemservice/query': () => ({
    name: '林经理',
    headImg: samplePicture('woman-95.jpg'),
    wechat: samplePicture('qrcode-service.png'),
    phone: '13800000099',
    jobNumber: 'A0095',
  }),
  '/b/statistics/queryStatisticsCount': ({ db, body }) =>
    figuresSince(db, startOf(Number(body.timeType ?? 2))),

  '/b/toolad/queryPageList': ({ body, user }) =>
    advertisementsAt(Number(body.position), isAdministrator(user)),
  '/b/toolad/click': () => null,
  '/b/toolad/share': () => null,

  // The administrator has won prizes, and the manager of the second shop is invited.
  '/b/activity/prizedInfo': ({ user }) =>
    isAdministrator(user) ? { prizeState: 1, prizeList: prizes } : { prizeState: 0, prizeList: [] },
  '/b/activity/queryAction': ({ user }) => ({
    id: 1,
    state: isAdministrator(user) || user.id === 'E1005' ? 2 : 3,
    activityPrizeVO: activityPrizes,
  }),
  '/b/prizetask/share': () => ({ state: 1 }),
  '/b/operatestatistics/add': () => null,
};
