import { employees } from './company';
import { newId, stored, type Database } from './database';
import { pageOf, type Handlers } from './handlers';
import { dayAt } from './sample';

/** What was done to a record, under its id; for an employee, the logins (type 5). */
export interface ActionLog {
  id: string;
  actionKey: string;
  type?: number;
  action: string;
  addTime: number;
  addUserName?: string;
  ip?: string;
  [field: string]: unknown;
}

export const LOGIN = 5;

export const actionLogs = stored<ActionLog[]>((db) =>
  employees(db).flatMap(({ id }, index) =>
    [0, 1, 3, 8].map((days, step) => ({
      id: `L${index}${step}`,
      actionKey: id,
      type: LOGIN,
      action: step % 2 ? 'iPhone 15' : 'HUAWEI Mate 60',
      ip: `192.0.2.${10 + index}`,
      addTime: dayAt(-days - (index % 3), `08:5${step}`),
    })),
  ),
);

/** Adds a line to a record's history. */
export function logAction(
  db: Database,
  log: Omit<ActionLog, 'id' | 'addTime' | 'actionKey'> & { actionKey: string | number },
): void {
  actionLogs(db).push({
    ...log,
    actionKey: String(log.actionKey),
    id: newId(db),
    addTime: Date.now(),
  } as ActionLog);
}

export const actionlog: Handlers = {
  '/b/actionlog/queryPageList': ({ db, body }) =>
    pageOf(
      actionLogs(db).filter(
        ({ actionKey, type }) =>
          actionKey === String(body.actionKey) && (!body.type || type === Number(body.type)),
      ),
      body,
    ),
};
