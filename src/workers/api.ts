import type { PageAnswer } from '../kit/list/PagedList';
import type { SortInfo } from '../kit/list/pageQuery';
import { request } from '../services/request/request';
import type { Id } from '../services/request/sent';
import type { AuntListQuery } from './list/auntListQuery';
import type { AuntComment, AuntRecord } from './records';

type Page<Row> = PageAnswer<Row> | null;

interface PageOf {
  pageNum: number;
  pageSize?: number;
  sortInfos?: SortInfo[];
}

export const queryAunts = (query: PageOf & Partial<AuntListQuery>) =>
  request.post<Page<AuntRecord>>('/b/aunt/list', query);

export const searchAunts = (query: PageOf & { phoneAndName: string }) =>
  request.post<Page<AuntRecord>>('/b/aunt/searchByPhoneAndName', query);

export interface ChangeEntry {
  addTime?: number | null;
  addUserName?: string | null;
  action?: string | null;
}

export const queryAuntChanges = (query: PageOf & { actionKey: Id }) =>
  request.post<Page<ChangeEntry>>('/b/actionlog/queryPageList', query);

/** Who gave an evaluation. */
export enum CommenterType {
  customer = 1,
  teacher = 3,
}

export const queryComments = (query: PageOf & { auntId: Id; commenterType: CommenterType }) =>
  request.post<Page<AuntComment>>('/b/auntcomment/list', query);
