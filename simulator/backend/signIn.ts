/*
 * Records who signed in when, and keeps a ledger of credit points. A sign-in is pushed to the
 * first list, and the first one of a person's day also books points in the second through
 * `changeCredits`. The balance is not stored but summed from the ledger by `creditsOf`.
 */
import { dayjs } from '../../src/services/values/dates';
import type { CreditRecord, SignRecord } from '../../src/operations/sign-in/api';
import { isSame } from '../../src/services/values/isSame';
import { employees, type Employee } from './company';
import { newNumber, stored, type Database } from './database';
import type { Handlers } from './handlers';
import { pageOf } from './rows';
import { DAY, dayAt, pastTime, pick } from './sample';

/** The staff's sign-ins, and the credit points that the shop earns and spends. */

const EARNED = 5;
/**
 * The undefined third place yields sample sign-ins without an address.
 */
const places = ['杭州市西湖区文三路 478 号', '杭州市滨江区江南大道 588 号', undefined];

type SignIn = SignRecord & { addUserId: string; addTime: number };

/**
 * Twelve days for each employee, less every fifth: for the first employee days 4 and 9 go, and ten
 * remain. Before 08:10 that employee's entry for today slips to yesterday through `pastTime`.
 */
const signIns = stored<SignIn[]>((db) =>
  employees(db).flatMap(({ id, name }, at) =>
    // Nobody but the first two has signed in today yet.
    Array.from({ length: 12 }, (_, day) => day + Number(at === 1 || at > 2))
      .filter((day) => (day + at) % 5 !== 4)
      .map((day) => ({
        id: `${id}-${day}`,
        addUserId: id,
        addUserName: name,
        addTime: pastTime(day, `08:${10 + at}`),
        amapAddress: places[(at + day) % 3] ? { formattedAddress: places[(at + day) % 3] } : null,
      })),
  ),
);

const creditRecords = stored<CreditRecord[]>((db) =>
  [5, 10, -10, 5, 20, 5].map((actNum, index) => ({
    flowId: 62000 + index,
    title: pick(['签到', '分享热文', '查询信用报告', '签到', '报名考证', '签到'], index),
    addUserName: pick(employees(db), index).name,
    addTime: pastTime(index * 2 + 1, '08:30'),
    actNum,
  })),
);

/**
 * The sample entries add up to 35; a negative `actNum` lowers the sum.
 */
export const creditsOf = (db: Database) =>
  creditRecords(db).reduce((sum, { actNum }) => sum + Number(actNum), 0);

export function changeCredits(db: Database, user: Employee, actNum: number, title: string) {
  creditRecords(db).push({
    flowId: newNumber(db),
    title,
    addUserName: user.name,
    addTime: Date.now(),
    actNum,
  });
}

/**
 * Midnight at the start belongs to the day and the next midnight does not, so no sign-in counts
 * for two days.
 */
const onDay = (rows: SignIn[], start: number) =>
  rows.filter(({ addTime }) => addTime >= start && addTime < start + DAY);
const today = () => dayAt(0, '00:00');

export const signIn: Handlers = {
  '/b/sign/getTodaySignCount': ({ db, user }) => ({
    todaySignCount: onDay(signIns(db), today()).filter(({ addUserId }) =>
      isSame(addUserId, user.id),
    ).length,
  }),
  '/b/sign/sign': ({ db, body, user }) => {
    // Has to be asked before the push, or the new sign-in would find itself and no points would be
    // booked.
    const isFirst = !onDay(signIns(db), today()).some(({ addUserId }) =>
      isSame(addUserId, user.id),
    );
    signIns(db).push({
      id: newNumber(db),
      addUserId: user.id,
      addUserName: user.name,
      addTime: Date.now(),
      amapAddress: body.latitude ? { formattedAddress: places[0] } : null,
    });
    // A further sign-in on the same day is recorded but earns nothing.
    if (!isFirst) return {};
    changeCredits(db, user, EARNED, '签到');
    return { prize: { num: EARNED } };
  },
  '/b/sign/queryPageList': ({ db, body }) =>
    pageOf(onDay(signIns(db), dayjs(body.date).startOf('day').valueOf()), {
      pageSize: 1000,
      sortInfos: [{ field: 'addTime', sort: 'desc' }],
    }),
  '/b/integralrecord/query': ({ db }) => ({ balance: creditsOf(db) }),
  '/b/integralrecord/queryPageList': ({ db, body }) => pageOf(creditRecords(db), body),
};
