import type { PageAnswer } from '../kit/list/PagedList';
import type { SortInfo } from '../kit/list/pageQuery';
import { request } from '../services/request/request';
import type { Sent } from '../services/request/sent';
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

/** What a worker changed in her own résumé, waiting for the company's decision. */
export type AuntUpdate = Sent<{
  /** Only the fields that she changed. */
  modifyInfo: AuntRecord;
  /** When she changed them: sent back with the decision. */
  addTime: number;
}>;

export const queryUpdate = (id: Id) =>
  request.post<AuntUpdate | null>('/b/aunt/compareLqResumeSyncInfo', { id });

export enum UpdateDecision {
  take = 1,
  refuse = 2,
}

export const decideOnUpdate = (id: Id, decision: UpdateDecision, seeTime?: number | null) =>
  request.post('/b/aunt/dealLqResumeSync', {
    id,
    seeTime: seeTime || '',
    lqResumeSyncState: decision,
  });
