import { myCompany } from '../../services/login/session';
import { isMarked } from '../../services/values/isSame';
import { given } from '../../services/request/envelope';
import { sortBy, type Page, type SortInfo } from '../../services/request/page';
import { ask, change } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { SmsBalanceRecord, SmsBatch, SmsPackage, SmsPerson, SmsSendRecord } from './records';
import type { SmsTemplate, SmsType } from './routes';

const ofCompany = () => ({ companyCode: myCompany() });

export const queryTypes = async (): Promise<SmsType[]> =>
  (
    (await ask<Sent<SmsType>[] | null>('/b/shopsms/queryTypeList', {}, { method: 'GET' })) ?? []
  ).map((type) => ({
    id: Number(type.id),
    name: type.name ?? '',
    all: isMarked(type.all) ? 1 : 0,
    user: type.user ?? undefined,
  }));

/** Messages that the company can still send. */
export const queryBalance = async (): Promise<number> => {
  const answer = await ask<Sent<{ balance: number }> | null>(
    '/b/shopsms/querySmsNum',
    ofCompany(),
    { method: 'GET' },
  );
  return Number(given(answer).balance ?? 0);
};

export interface ReceiverQuery {
  type: number;
  pageNum: number;
  pageSize?: number;
  paramLike?: string;
  sortInfos?: SortInfo[];
}

/** Those whom a range reaches. Lists know them by `id`. */
export async function queryReceivers(query: ReceiverQuery): Promise<Page<SmsPerson>> {
  const page = await ask<Page<SmsPerson>>('/b/shopsms/queryReceiverList', query);
  return page && { ...page, dataList: page.dataList?.map((row) => ({ ...row, id: row.receiver })) };
}

export interface Campaign {
  type: number;
  msg: string;
  templateId?: Id;
  /** Whom it goes to; or, for a whole range, whom it does not. */
  receiverList?: Id[];
  excludeReceiverList?: Id[];
  companyName?: string;
}

export const sendCampaign = (campaign: Campaign) =>
  change<Sent<{ id: Id }> | null>('/b/shopsms/send', { ...campaign, ...ofCompany() });

export const queryTemplates = (query: {
  type: number;
  user: number;
  companyName?: string;
  pageNum: number;
}) => ask<Page<SmsTemplate>>('/b/shopsms/queryTemplateList', { ...query, ...ofCompany() });

/** Tells the company which ranges a user misses. */
export const sendFeedback = (content: string) =>
  change('/b/feedback/add', { content, source: 2, type: 1 });

export const queryBatches = (query: { pageNum: number; pageSize: number; sortInfos: SortInfo[] }) =>
  ask<Page<SmsBatch>>('/b/shopsms/querySendList', { ...query, ...ofCompany() });

export const queryBatch = (flowId: Id) =>
  ask<Sent<{ msg: string; receiverNum: number }> | null>(
    '/b/shopsms/querySend',
    {
      flowId,
      ...ofCompany(),
    },
    { method: 'GET' },
  );

export const querySendRecords = (query: { sendId: Id; pageNum: number }) =>
  ask<Page<SmsSendRecord>>('/b/shopsms/querySendRecordList', {
    ...query,
    ...ofCompany(),
  });

/** All of them at once. */
export async function queryBalanceRecords(): Promise<Page<SmsBalanceRecord>> {
  const page = await ask<Page<SmsBalanceRecord>>('/b/shopsms/queryNumRecordList', {
    ...ofCompany(),
    sortInfos: sortBy('addTime'),
  });
  return page && { ...page, totalCount: page.dataList?.length };
}

export const queryPackages = async () =>
  (await ask<SmsPackage[] | null>('/b/shopsms/queryProductList', {})) ?? [];

/** Takes a package from what the company has paid already. */
export const buyFromBalance = (productId: Id) =>
  change('/b/shopsms/buyNumPackage', { productId, ...ofCompany() });
