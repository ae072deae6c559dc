import { URLConfig_App } from '../shared/labels/api';
import { URLConfig_PublicModules } from '../shared/advertising/api';
import type { URLConfigEntry, URLInfo } from '../services/navigation/routeGroup';
import { URLConfig_LqMergeWorkOrder } from '../shared/merged-order/api';
import { URLConfig_ClueManage } from '../shared/lead/api';
import { URLConfig_AuntManage } from '../shared/worker/api';
import { URLConfig_Certificate } from '../compliance/certificates/api';
import { URLConfig_QueryCredit } from '../compliance/credit/api';
import { URLConfig_Insurance } from '../compliance/insurance/api';
import { URLConfig_ContractSetup } from '../contracts/setup/api';
import { URLConfig_Message } from '../home/messages/api';
import { URLConfig_Workspace } from '../home/messages/reminders/api';
import { URLConfig_BossClassroom } from '../training/owners-classroom/api';
import { URLConfig_Training } from '../training/api';
import { URLConfig_Training_StudentFollowUp } from '../training/students/api';
import { URLConfig_Training_RecordClass } from '../training/course-page/api';
import { urlRow } from '../services/navigation/urlTable';
import { contractList } from '../shared/contract/api';

/*
 * Every feature's paths by their keys, for the hosts' other modules. The features
 * read their own tables by `urlsOf`; the first three nobody here reads as a whole.
 */

export const URLConfig_ContractManage = [
  contractList,
  urlRow(
    'queryContractStatistics',
    '/b/statistics/contractStatistics',
    '查询合同统计信息',
    'contractmanage',
  ),
];

export const URLConfig_Setting = [
  urlRow('queryEmployeeInfo', '/b/employee/query', '查询列表', 'AddressEdit'),
];

export const URLConfig_ReceiptPayment = [
  urlRow(
    'queryReceiptPaymentType',
    '/b/shoplibrary/queryPageList',
    '查询收付款类型',
    'MoreCollectMoney',
  ),
  urlRow(
    'addCustomReceiptPaymentType',
    '/b/shoplibrary/add',
    '添加自定义收付款类型',
    'MoreCollectMoney',
  ),
  urlRow('addReceiptPaymentRecord', '/b/shopbookkeep/add', '添加收付款记录', 'MoreCollectMoney'),
];

/** The keys of a table, each under its own name. */
const keysOf = <Key extends string>(table: readonly URLConfigEntry<Key>[]) =>
  Object.fromEntries(table.map(({ name }) => [name, name])) as { [K in Key]: K };

export const HTTP_App = keysOf(URLConfig_App);
export const HTTP_Insurance = keysOf(URLConfig_Insurance);
export const HTTP_QueryCredit = keysOf(URLConfig_QueryCredit);
export const HTTP_Certificate = keysOf(URLConfig_Certificate);
export const HTTP_ReceiptPayment = keysOf(URLConfig_ReceiptPayment);
export const HTTP_Training = keysOf(URLConfig_Training);
export const HTTP_Training_StudentFollowUp = keysOf(URLConfig_Training_StudentFollowUp);
export const HTTP_Training_RecordClass = keysOf(URLConfig_Training_RecordClass);
export const HTTP_BossClassroom = keysOf(URLConfig_BossClassroom);
export const HTTP_Setting = keysOf(URLConfig_Setting);
export const HTTP_ContractManage = keysOf(URLConfig_ContractManage);
export const HTTP_ContractSetup = keysOf(URLConfig_ContractSetup);
export const HTTP_PublicModules = keysOf(URLConfig_PublicModules);
export const HTTP_Message = keysOf(URLConfig_Message);
export const HTTP_Workspace = keysOf(URLConfig_Workspace);
export const HTTP_LqMergeWorkOrder = keysOf(URLConfig_LqMergeWorkOrder);
export const HTTP_ClueManage = keysOf(URLConfig_ClueManage);
export const HTTP_AuntManage = keysOf(URLConfig_AuntManage);

const tables = [
  URLConfig_Insurance,
  URLConfig_ReceiptPayment,
  URLConfig_ClueManage,
  URLConfig_Training,
  URLConfig_Training_StudentFollowUp,
  URLConfig_App,
  URLConfig_Certificate,
  URLConfig_Setting,
  URLConfig_BossClassroom,
  URLConfig_Training_RecordClass,
  URLConfig_QueryCredit,
  URLConfig_ContractManage,
  URLConfig_PublicModules,
  URLConfig_AuntManage,
  URLConfig_LqMergeWorkOrder,
  URLConfig_Message,
  URLConfig_Workspace,
  URLConfig_ContractSetup,
] as const;

export type ApiKey = (typeof tables)[number][number]['name'];

let registry: Map<string, URLInfo> | undefined;

/** The path record of an API key. One that only the host knows gives empty texts. */
export function getUrl(key: ApiKey): URLInfo {
  const entries: readonly URLConfigEntry[] = tables.flat();
  registry ??= new Map(entries.map(({ name, config }) => [name, config]));
  return { ...(registry.get(key) ?? { route: '', desc: '', url: '' }) };
}
