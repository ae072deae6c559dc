/*
 * Holds the requests of the settings pages: staff and permissions, secrets, company settings, and
 * the records for accounts, levels and shops. Reading goes through ask, additions through change,
 * and replacing a stored value through set; tell carries the phone code check and the report of an
 * invitation. Answers are mostly handed on as they come, and only a few are reduced to what a page
 * needs.
 */
import { sortBy, type Page, type PageQuery } from '../services/request/page';
import { appConfig } from '../config/appConfig';
import { me } from '../services/login/session';
import { encrypt } from '../services/values/encrypt';
import { ask, change, set, tell } from '../services/request/request';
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
export const restorePersonQrcode = () => set('/b/employee/defaultPersonQrCode');

// Settings menu

export const queryPermissions = () =>
  ask<Sent<{ treeContainer: PermissionNode[] }> | null>('/b/powergroup/queryTree', {
    pid: 3,
    appType: 3,
  });

/**
 * Asks for a page of a single row, since only the total beside it is wanted; without an answer the
 * count is undefined.
 */
export const countStaff = async () =>
  (await queryEmployees({ pageNum: 0, pageSize: 1 }))?.totalCount;

const INVITATION = 12;

/** Whether inviting somebody to the app has earned points. */
export async function reportInvitation(): Promise<boolean> {
  // The state may come as a text, hence Number. Without an answer it becomes NaN, which counts as
  // no points.
  const answer = await tell<Sent<{ state: number }> | null>('/b/prizetask/share', {
    type: INVITATION,
  });
  return Number(answer?.state) === 1;
}

// Secrets

/** Checks the code that was sent to a phone; the back end then allows the change that it is for. */
export const checkPhoneCode = (isOwn: boolean, phone: string, behaviour: number, code: string) =>
  tell(`/core/verify/${isOwn ? 'checkMyVerifyCode' : 'checkVerifyCode'}`, {
    behaviour,
    phone,
    verifychkcode: code,
  });

/**
 * Sends no phone code of its own, unlike the change of the administrator's phone below. The
 * password is encrypted first, and the keyId from the configuration goes with it.
 */
export const changePassword = (password: string) =>
  set('/b/employee/modifyPswByNew', {
    id: me().id,
    keyId: appConfig.keyId,
    newPassword: encrypt(password),
  });

export const changeAdministratorPhone = (phone: string, behaviour: number, code: string) =>
  set('/b/employee/changeAdminPhone', {
    phone,
    behaviour,
    verifychkcode: code,
  });

// Company settings

type ConfigAnswer = Sent<{ configItem: number }> & { valueJson?: CompanyConfig[number] };

/**
 * Turns the list into an object by item number: { configItem: 7, valueJson: v } is then found
 * under 7. No answer gives an empty object, and of two items with one number the later stays.
 */
export async function queryCompanyConfig(): Promise<CompanyConfig> {
  const items = await ask<ConfigAnswer[] | null>('/core/systemconfig/queryCompanyConfig', {});
  return Object.fromEntries(
    (items ?? []).map(({ configItem, valueJson }) => [configItem, valueJson]),
  );
}

/**
 * The path names the setting, and the body is the same for each: a single value.
 */
const saveConfig = (path: string, value: string | number) =>
  set(`/core/systemconfig/${path}`, { value });

export const saveLaunchPicture = (address: string) => saveConfig('appLaunchPicture', address);
export const saveResumePhone = (whose: string) => saveConfig('shareAuntContact', whose);
export const saveArticleLink = (address: string) => saveConfig('articleCareLink', address);
/**
 * This setting is kept as a number, so true goes out as 1 and false as 0.
 */
export const saveSharePlan = (isIn: boolean) =>
  saveConfig('blackListSharePlanToggle', isIn ? 1 : 0);

/**
 * Takes a state in place of a value, so it cannot go through saveConfig.
 */
export const saveLostCustomers = (state: number) =>
  set('/core/systemconfig/invalidCustomerShare', { state });

/**
 * The random number makes the body differ from one request to the next.
 */
export const queryAdministrator = () =>
  ask<EmployeeRecord | null>('/b/employee/queryAdmin', { random: Math.random() });

export const querySharePlan = () =>
  ask<SharePlanFigures | null>('/b/auntcomment/queryBlackSharePlanData', {});

// Forms that hold a whole record, and send it to be added or, with its id, to be changed

const saveRecord = (resource: string, record: { id?: Id }) =>
  record.id ? set(`/b/${resource}/update`, record) : change(`/b/${resource}/add`, record);

export const queryCollectionAccounts = () =>
  ask<CollectionAccount[] | null>('/b/companyacctsetting/queryCompanyList4All', {});

/**
 * An account with an id is updated, one without is added; levels and shops are saved by the same
 * rule.
 */
export const saveCollectionAccount = (account: CollectionAccount) =>
  saveRecord('companyacctsetting', account);

/**
 * Spread after the query in the lists below, so this order wins over one that the query brings.
 */
const byTime = { sortInfos: sortBy('addTime') };

export const queryLevels = (query: PageQuery) =>
  ask<Page<WorkerLevel>>('/b/auntlevel/queryPageList', { ...query, ...byTime });

export const saveLevel = (level: WorkerLevel) => saveRecord('auntlevel', level);

export const queryShops = (query: PageQuery) =>
  ask<Page<ShopRecord>>('/b/shop/queryPageList', { ...query, ...byTime });

export const queryShop = (id: Id) => ask<ShopRecord | null>('/b/shop/queryById', { id });

export const saveShop = (shop: ShopRecord) => saveRecord('shop', shop);

/**
 * Sent as it is, without the order by time that levels and shops have.
 */
export const queryResumeTemplates = (query: PageQuery) =>
  ask<Page<ResumeTemplateRecord>>('/b/template/queryPageList', query);

// About the app

export const queryOwnShop = () => ask<ShopRecord | null>('/b/shop/query');

/** The picture of the code that leads to the app. */
export const queryDownloadCode = () => ask<string | null>('/core/appversion/downloadUrl');

export const sendFeedback = (content: string) => change('/b/feedback/add', { content, type: 1 });
