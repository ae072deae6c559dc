import { getUrl } from '../app/urlRegistry';
import type { PageAnswer } from '../kit/list/PagedList';
import { sortBy, type SortInfo } from '../kit/list/pageQuery';
import type { IdCardFacts } from '../services/readDocument';
import { given } from '../services/request/envelope';
import { request } from '../services/request/request';
import type { Id, Sent } from '../services/request/sent';
import type { AuntCommonOption } from './AuntCommonOption';
import type { AuntListQuery } from './list/auntListQuery';
import { WORKER, type BookkeepingEntry, type entryOf } from './money/bookkeeping';
import type { AuntComment, AuntRecord } from './records';
import { HTTP_AuntManage } from './routes';

type Page<Row> = PageAnswer<Row> | null;

interface PageOf {
  pageNum: number;
  pageSize?: number;
  sortInfos?: SortInfo[];
}

export const queryAunts = (query: PageOf & Partial<AuntListQuery> & { multi?: string }) =>
  request.post<Page<AuntRecord>>('/b/aunt/list', query);

export const searchAunts = (query: PageOf & { phoneAndName: string }) =>
  request.post<Page<AuntRecord>>('/b/aunt/searchByPhoneAndName', query);

/** How many match in all, among the user's favourites, and of those the user entered. */
export type AuntCounts = Sent<{ totalCount: number; followCount: number; mineCount: number }>;

export const countAunts = (query: Partial<AuntListQuery> & { pageNum: number }) =>
  request.post<AuntCounts | null>('/b/aunt/queryCount', query);

/** A row that is offered by its name. */
export type Named = Sent<{ id: Id; name: string }>;

const DOMESTIC_SERVICES = 11;

/** The kinds of work that the dictionary knows. */
export const queryServiceTypes = () =>
  request.post<Page<Named>>('/b/product/queryDictionary', { cateId: DOMESTIC_SERVICES });

/** The whole résumé. */
export const queryAunt = (id: Id) =>
  request.post<AuntRecord | null>(getUrl(HTTP_AuntManage.queryAuntDetail), { id });

/** Saves the whole résumé and gives it as it is stored now; the path tells which step is confirmed. */
export async function saveAunt(path: string, aunt: AuntRecord): Promise<AuntRecord> {
  const stored = await request.post<AuntRecord | null>(path, aunt);
  // Taking over an empty answer would wipe what was typed.
  return given(stored?.id ? stored : null);
}

/** Stores an edited copy of a résumé for sharing, and gives its id; the résumé itself stays as it is. */
export async function saveSnapshot(aunt: AuntRecord): Promise<Id> {
  const stored = await request.post<{ snapshotId?: Id | null } | null>(
    '/b/auntsnapshot/save',
    aunt,
  );
  return given(stored?.snapshotId);
}

/** What the number of an identity card tells of its holder. It shows the indicator and its failure. */
export const queryIdNumber = (idcard: string) =>
  request.post<IdCardFacts | null>('/core/idcard/getIdCardBaseInfo', { idcard }, true);

/** The levels that the company pays by. */
export const queryWorkerLevels = () =>
  request.post<Page<Named>>('/b/auntlevel/queryPageList', { pageSize: 100 });

/** The back end's option set. This action answers with the set itself, outside the envelope. */
export const queryCommonOption = () =>
  request.get<Sent<AuntCommonOption> | null>(
    '/core/auntcommonoption/getCommonOption',
    {},
    false,
    false,
  );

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

/* Money */

export const queryBookkeeping = (userId: Id, inOutType: number) =>
  request.post<Page<BookkeepingEntry>>('/b/shopbookkeep/queryPageList', {
    inOutType,
    userId,
    userType: WORKER,
    sortInfos: sortBy('addTime'),
  });

/** Fen. */
export type BookkeepingTotals = Sent<{ inAmount: number; outAmount: number }>;

export const queryTotals = (userId: Id) =>
  request.post<BookkeepingTotals | null>('/b/shopbookkeep/queryAmountStatistics', {
    userId,
    userType: WORKER,
  });

export const addReceipt = (entry: ReturnType<typeof entryOf>) =>
  request.post('/b/shopbookkeep/add', entry);

/** The card to which a company pays a worker's money. */
export interface WorkerBankCard {
  /** Empty while the worker has no card. */
  id: Id;
  auntName: string;
  bankName: string;
  cardNumber: string;
  accountBank: string;
  /** As the recognition tells it: kept and written back, never shown. */
  cardType: string;
}

export const queryBankCard = (auntId: Id) =>
  request.post<Sent<Partial<WorkerBankCard>> | null>('/b/auntbankcard/queryByAuntId', { auntId });

export const saveBankCard = (card: WorkerBankCard & { auntId: Id }, isKnown = false) =>
  request.post(`/b/auntbankcard/${isKnown ? 'update' : 'create'}`, card);

/** The names of the banks. */
export async function queryBanks(): Promise<string[]> {
  const answer = await request.get<string | null>('/core/auntcommonoption/getCommonOptionByType', {
    type: 'bankList',
  });
  return (JSON.parse(answer || '[]') as { value: string }[]).map(({ value }) => value);
}

/** What is read from a card's picture, or known of its number. */
type KnownCard = Sent<{ cardNumber: string; bankName: string; type: string }>;

export const readBankCard = (picture: string) =>
  request.upload<KnownCard | null>(
    '/core/bankCard/ocrBankCardInfo',
    { paths: [picture] },
    true,
    'code',
  );

export const queryBankOf = (cardNumber: string) =>
  request.post<KnownCard | null>('/core/bankCard/getBankCardInfo', { cardNumber });
