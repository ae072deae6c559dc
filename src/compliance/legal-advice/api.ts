/*
 * Wraps the back end's lawyer requests: who advises and what is left, binding and cancelling a
 * call, and the paged records.
 */
import type { Page, PageQuery } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { LegalAdviceInfo, QuotaRecord } from './records';

/**
 * A null answer becomes an empty object, so callers can read fields at once, but must expect each
 * to be missing.
 */
export const queryLawyer = async (): Promise<LegalAdviceInfo> =>
  (await ask<LegalAdviceInfo | null>('/b/lawyer/query', {})) ?? {};

/** Connects that phone with the lawyer's, which uses up a consultation. */
export const bindLawyer = (id: Id, phone?: string | null) =>
  change('/b/lawyer/bind', { id, phone });

export const cancelCall = (id?: Id) => set('/b/lawyer/cancel', { id });

export const queryQuotaRecords = (query: PageQuery) =>
  ask<Page<QuotaRecord>>('/b/lawyer/recordList', query);
