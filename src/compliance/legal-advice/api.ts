import type { PageAnswer } from '../../kit/list/PagedList';
import type { SortInfo } from '../../kit/list/pageQuery';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { LegalAdviceInfo, QuotaRecord } from './records';

export const queryLawyer = async (): Promise<LegalAdviceInfo> =>
  (await request.post<LegalAdviceInfo | null>('/b/lawyer/query', {})) ?? {};

/** Connects that phone with the lawyer's, which uses up a consultation. */
export const bindLawyer = (id: Id, phone?: string | null) =>
  request.post('/b/lawyer/bind', { id, phone });

export const cancelCall = (id?: Id) => request.post('/b/lawyer/cancel', { id });

export const queryQuotaRecords = (query: {
  pageNum: number;
  pageSize: number;
  sortInfos: SortInfo[];
}) => request.post<PageAnswer<QuotaRecord> | null>('/b/lawyer/recordList', query);
