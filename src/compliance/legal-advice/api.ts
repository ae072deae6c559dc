import type { Page, PageQuery } from '../../services/request/page';
import { asQuery } from '../../services/request/operations';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { LegalAdviceInfo, QuotaRecord } from './records';

export const queryLawyer = async (): Promise<LegalAdviceInfo> =>
  (await request.post<LegalAdviceInfo | null>('/b/lawyer/query', {})) ?? {};

/** Connects that phone with the lawyer's, which uses up a consultation. */
export const bindLawyer = (id: Id, phone?: string | null) =>
  request.post('/b/lawyer/bind', { id, phone });

export const cancelCall = (id?: Id) => request.post('/b/lawyer/cancel', { id });

export const queryQuotaRecords = (query: PageQuery) =>
  request.post<Page<QuotaRecord>>(asQuery('/b/lawyer/recordList'), query);
