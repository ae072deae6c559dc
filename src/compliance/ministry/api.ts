import { given } from '../../services/request/envelope';
import type { Page } from '../../services/request/page';
import { ask, change, set, tell } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type {
  Binding,
  MinistryAccount,
  MinistryBusinessInfo,
  MinistryTaskResult,
  Registration,
  ReportedAunt,
  TaskOffer,
} from './records';

type Started = Sent<{ key: string }>;

/** The key by which a task is followed that was started on the ministry's platform. */
const started = async (answer: Promise<unknown>): Promise<string> =>
  given(((await answer) as Started | null)?.key);

/** How the task stands. */
export const queryTask = async (key: string): Promise<MinistryTaskResult> =>
  given(await ask<MinistryTaskResult | null>('/b/mofcom/getResult', { key }, { method: 'GET' }));

export const queryBusinessInfo = () =>
  ask<MinistryBusinessInfo | null>('/b/mofcom/getBusinessInfo', {});

export type CompanyData = Pick<
  MinistryBusinessInfo,
  'companyName' | 'creditCode' | 'legalName' | 'legalIdcard' | 'phone' | 'email'
>;

export const saveBusinessInfo = (company: CompanyData) =>
  set('/b/mofcom/saveBusinessInfo', company);

/** The name of the ministry account. Its password comes along, and is not kept. */
export const queryAccountName = async (): Promise<{ businessUsername: string }> => {
  const account = await ask<Sent<MinistryAccount> | null>('/b/mofcom/getBusinessUserAccount', {});
  return { businessUsername: account?.businessUsername ?? '' };
};

export const updateAccount = (account: MinistryAccount) =>
  started(set('/b/mofcom/updateBusinessUserAccount', account));

/** Without the key of its task a code is of no use: another one may be sent unasked. */
export const sendCode = (to: Pick<Registration, 'phone' | 'idcard' | 'creditCode'>) =>
  started(tell('/b/mofcom/sendCode', to));

/** Starts the registration, or tells what to do in its place. */
export async function register(company: Registration): Promise<{ key: string } | TaskOffer> {
  const answer = await change<(Started & TaskOffer) | null>('/b/mofcom/register', company);
  return answer?.buttonAction ? answer : { key: given(answer?.key) };
}

export const bind = (binding: Binding) => started(set('/b/mofcom/bind', binding));

export const createApplication = () => started(change('/b/mofcom/createApplication'));

export const queryReportedAunts = (query: {
  pageNum: number;
  pageSize: number;
  phone?: string;
  nameLike?: string;
}) => ask<Page<ReportedAunt>>('/b/aunt/list', query);

export const syncAunts = (auntIdList: Id[]) => set('/b/mofcom/batchSync', { auntIdList });
