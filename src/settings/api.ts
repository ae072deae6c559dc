import { sortBy, type Page, type PageQuery } from '../services/request/page';
import { appConfig } from '../config/appConfig';
import { me } from '../services/session';
import { encrypt } from '../services/encrypt';
import { asQuery, repeatable } from '../services/request/operations';
import { request } from '../services/request/request';
import type { Id, Sent } from '../services/request/sent';
import { queryEmployees, type EmployeeRecord } from '../services/staff';
import type {
  CollectionAccount,
  CompanyConfig,
  PermissionNode,
  SharePlanFigures,
  ShopRecord,
  WorkerLevel,
} from './records';
import type { ResumeTemplateRecord } from './routes';

/** The code that leads to the shop's micro website. */
export const restorePersonQrcode = () =>
  request.post(repeatable('/b/employee/defaultPersonQrCode'));

// Settings menu

export const queryPermissions = () =>
  request.post<Sent<{ treeContainer: PermissionNode[] }> | null>('/b/powergroup/queryTree', {
    pid: 3,
    appType: 3,
  });

export const countStaff = async () =>
  (await queryEmployees({ pageNum: 0, pageSize: 1 }))?.totalCount;

const INVITATION = 12;

/** Whether inviting somebody to the app has earned points. */
export async function reportInvitation(): Promise<boolean> {
  const answer = await request.post<Sent<{ state: number }> | null>('/b/prizetask/share', {
    type: INVITATION,
  });
  return Number(answer?.state) === 1;
}

// Secrets

/** Checks the code that was sent to a phone; the back end then allows the change that it is for. */
export const checkPhoneCode = (isOwn: boolean, phone: string, behaviour: number, code: string) =>
  request.post(`/core/verify/${isOwn ? 'checkMyVerifyCode' : 'checkVerifyCode'}`, {
    behaviour,
    phone,
    verifychkcode: code,
  });

export const changePassword = (password: string) =>
  request.post('/b/employee/modifyPswByNew', {
    id: me().id,
    keyId: appConfig.keyId,
    newPassword: encrypt(password),
  });

export const changeAdministratorPhone = (phone: string, behaviour: number, code: string) =>
  request.post(repeatable('/b/employee/changeAdminPhone'), {
    phone,
    behaviour,
    verifychkcode: code,
  });

// Company settings

type ConfigAnswer = Sent<{ configItem: number }> & { valueJson?: CompanyConfig[number] };

export async function queryCompanyConfig(): Promise<CompanyConfig> {
  const items = await request.post<ConfigAnswer[] | null>(
    '/core/systemconfig/queryCompanyConfig',
    {},
  );
  return Object.fromEntries(
    (items ?? []).map(({ configItem, valueJson }) => [configItem, valueJson]),
  );
}

const saveConfig = (path: string, value: string | number) =>
  request.post(repeatable(`/core/systemconfig/${path}`), { value });

export const saveLaunchPicture = (address: string) => saveConfig('appLaunchPicture', address);
export const saveResumePhone = (whose: string) => saveConfig('shareAuntContact', whose);
export const saveArticleLink = (address: string) => saveConfig('articleCareLink', address);
export const saveSharePlan = (isIn: boolean) =>
  saveConfig('blackListSharePlanToggle', isIn ? 1 : 0);

export const saveLostCustomers = (state: number) =>
  request.post(repeatable('/core/systemconfig/invalidCustomerShare'), { state });

export const queryAdministrator = () =>
  request.post<EmployeeRecord | null>('/b/employee/queryAdmin', { random: Math.random() });

export const querySharePlan = () =>
  request.post<SharePlanFigures | null>('/b/auntcomment/queryBlackSharePlanData', {});

// Forms that hold a whole record, and send it to be added or, with its id, to be changed

const saveRecord = (resource: string, record: { id?: Id }) =>
  request.post(`/b/${resource}/${record.id ? 'update' : 'add'}`, record);

export const queryCollectionAccounts = () =>
  request.post<CollectionAccount[] | null>('/b/companyacctsetting/queryCompanyList4All', {});

export const saveCollectionAccount = (account: CollectionAccount) =>
  saveRecord('companyacctsetting', account);

const byTime = { sortInfos: sortBy('addTime') };

export const queryLevels = (query: PageQuery) =>
  request.post<Page<WorkerLevel>>('/b/auntlevel/queryPageList', { ...query, ...byTime });

export const saveLevel = (level: WorkerLevel) => saveRecord('auntlevel', level);

export const queryShops = (query: PageQuery) =>
  request.post<Page<ShopRecord>>('/b/shop/queryPageList', { ...query, ...byTime });

export const queryShop = (id: Id) => request.post<ShopRecord | null>('/b/shop/queryById', { id });

export const saveShop = (shop: ShopRecord) => saveRecord('shop', shop);

export const queryResumeTemplates = (query: PageQuery) =>
  request.post<Page<ResumeTemplateRecord>>('/b/template/queryPageList', query);

// About the app

export const queryOwnShop = () => request.post<ShopRecord | null>('/b/shop/query');

/** The picture of the code that leads to the app. */
export const queryDownloadCode = () =>
  request.post<string | null>(asQuery('/core/appversion/downloadUrl'));

export const sendFeedback = (content: string) =>
  request.post('/b/feedback/add', { content, type: 1 });
