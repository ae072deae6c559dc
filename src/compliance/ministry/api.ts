import { given } from '../../services/request/envelope';
import type { Page } from '../../services/request/page';
import { asQuery, repeatable } from '../../services/request/operations';
import { request } from '../../services/request/request';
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

/** Starts a task on the ministry's platform, and gives the key by which it is followed. */
const start = async (path: string, params: object = {}): Promise<string> =>
  given((await request.post<Started | null>(path, params))?.key);

/** How the task stands. */
export const queryTask = async (key: string): Promise<MinistryTaskResult> =>
  given(await request.get<MinistryTaskResult | null>('/b/mofcom/getResult', { key }));

export const queryBusinessInfo = () =>
  request.post<MinistryBusinessInfo | null>('/b/mofcom/getBusinessInfo', {});

export type CompanyData = Pick<
  MinistryBusinessInfo,
  'companyName' | 'creditCode' | 'legalName' | 'legalIdcard' | 'phone' | 'email'
>;

export const saveBusinessInfo = (company: CompanyData) =>
  request.post(repeatable('/b/mofcom/saveBusinessInfo'), company);

/** The name of the ministry account. Its password comes along, and is not kept. */
export const queryAccountName = async (): Promise<{ businessUsername: string }> => {
  const account = await request.post<Sent<MinistryAccount> | null>(
    '/b/mofcom/getBusinessUserAccount',
    {},
  );
  return { businessUsername: account?.businessUsername ?? '' };
};

export const updateAccount = (account: MinistryAccount) =>
  start('/b/mofcom/updateBusinessUserAccount', account);

/** Without the key of its task a code is of no use: another one may be sent unasked. */
export const sendCode = (to: Pick<Registration, 'phone' | 'idcard' | 'creditCode'>) =>
  start(asQuery('/b/mofcom/sendCode'), to);

/** Starts the registration, or tells what to do in its place. */
export async function register(company: Registration): Promise<{ key: string } | TaskOffer> {
  const answer = await request.post<(Started & TaskOffer) | null>('/b/mofcom/register', company);
  return answer?.buttonAction ? answer : { key: given(answer?.key) };
}

export const bind = (binding: Binding) => start(repeatable('/b/mofcom/bind'), binding);

export const createApplication = () => start('/b/mofcom/createApplication');

export const queryReportedAunts = (query: {
  pageNum: number;
  pageSize: number;
  phone?: string;
  nameLike?: string;
}) => request.post<Page<ReportedAunt>>('/b/aunt/list', query);

export const syncAunts = (auntIdList: Id[]) =>
  request.post(repeatable('/b/mofcom/batchSync'), { auntIdList });
