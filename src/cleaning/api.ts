import { type Page, sortBy } from '../services/request/page';
import { ask } from '../services/request/request';
import type { Id, Sent } from '../services/request/sent';

/** What was done to a record, in the back end's words. */
export type LoggedAction = Sent<{ addTime: number; action: string }>;

/** What was done to an order or a work order, newest first. */
export const queryLog = (actionKey: Id) =>
  ask<Page<LoggedAction>>('/b/actionlog/queryPageList', {
    actionKey,
    pageSize: 0,
    sortInfos: sortBy('addTime'),
  });
