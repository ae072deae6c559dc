import { employees } from './company';
import { newId, stored, type Database } from './database';
import type { ApiCall, Handlers } from './handlers';
import { workers } from './people';
import { listing } from './rows';
import { dayAt, pastTime, pick } from './sample';

/** What was done to a record, under its id; for an employee, the logins (type 5). */
export interface ActionLog {
  id: string;
  actionKey: string;
  type?: number;
  action: string;
  addTime: number;
  addUserName?: string;
  ip?: string;
}

export const LOGIN = 5;

const resumeChanges = [
  '更新了照片',
  '将上户状态改为“待岗”',
  '更新了求职信息：期望薪资、工作类型',
  '更新了个人资料：现住址、身高、体重，并补充了自我简介',
  '更新了工作经历',
  '录入了简历',
];

/** The first worker's history fills several pages. */
const workerLogs = (db: Database): ActionLog[] =>
  workers(db).flatMap((worker, at) =>
    Array.from({ length: at ? 1 + (at % 4) : 30 }, (_, index) => ({
      id: `W${worker.id}${index}`,
      actionKey: String(worker.id),
      action: pick(resumeChanges, at + index),
      addUserName: pick(employees(db), 1 + at + index).name,
      addTime: dayAt(-1 - index * 9, `1${index % 8}:2${at % 10}`),
    })),
  );

/** Who was added later has not signed in yet. */
const loginLogs = (db: Database): ActionLog[] =>
  employees(db).flatMap(({ id, lastLoginTime }, index) =>
    (lastLoginTime ? [0, 1, 3, 8] : []).map((days, step) => ({
      id: `L${index}${step}`,
      actionKey: id,
      type: LOGIN,
      action: step % 2 ? 'iPhone 15' : 'HUAWEI Mate 60',
      ip: `192.0.2.${10 + index}`,
      addTime: pastTime(days + (index % 3), `08:5${step}`),
    })),
  );

/** Of the sample work orders; every other one was dispatched at once. */
const visitLogs = (): ActionLog[] =>
  Array.from({ length: 92 }, (_, index) =>
    ['创建了预约', '派单'].slice(0, 1 + (index % 2)).map((action, step) => ({
      id: `V${index}${step}`,
      actionKey: String(610001 + index),
      action,
      addTime: dayAt(-20, `1${index % 8}:${step + 1}5`),
    })),
  ).flat();

export const actionLogs = stored<ActionLog[]>((db) => [
  ...loginLogs(db),
  ...workerLogs(db),
  ...visitLogs(),
]);

/** Adds what the user did to the history of a record. */
export function logAction({ db, user }: ApiCall, key: string | number, action: string): void {
  actionLogs(db).push({
    id: newId(db),
    actionKey: String(key),
    action,
    addUserName: user.name,
    addTime: Date.now(),
  });
}

export const actionlog: Handlers = {
  '/b/actionlog/queryPageList': listing(actionLogs, { actionKey: 'actionKey', type: 'type' }),
};
