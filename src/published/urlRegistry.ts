import { URLConfig_App } from '../shared/labels/api';
import { URLConfig_Insurance } from '../compliance/insurance/routes';
import { URLConfig_QueryCredit } from '../compliance/credit/routes';
import { URLConfig_Certificate } from '../compliance/certificates/routes';
import { URLConfig_ReceiptPayment } from '../cleaning/receipts/routes';
import { URLConfig_Training } from '../training/routes';
import { URLConfig_Training_StudentFollowUp } from '../training/students/routes';
import { URLConfig_Training_RecordClass } from '../training/recorded/routes';
import { URLConfig_BossClassroom } from '../training/owners-classroom/routes';
import { URLConfig_Setting } from '../settings/routes';
import { URLConfig_ContractManage } from '../contracts/routes';
import { URLConfig_ContractSetup } from '../contracts/setup/routes';
import { URLConfig_PublicModules } from '../shared/advertising/api';
import { URLConfig_Message } from '../home/messages/routes';
import { URLConfig_Workspace } from '../home/workbench/routes';
import type { URLConfigEntry, URLInfo } from '../services/routeGroup';
import { URLConfig_LqMergeWorkOrder } from '../shared/merged-order/api';
import { URLConfig_ClueManage } from '../shared/lead/api';
import { URLConfig_AuntManage } from '../shared/worker/api';

/** The keys of a table, each under its own name. */
const keysOf = <Key extends string>(table: readonly URLConfigEntry<Key>[]) =>
  Object.fromEntries(table.map(({ name }) => [name, name])) as { [K in Key]: K };

/* Kept for the hosts' other modules; the features read their own tables by `urlsOf`. */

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

const tables: readonly (readonly URLConfigEntry[])[] = [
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
];

let registry: Map<string, URLInfo> | undefined;

/** The path record of an API key; an unknown key gives empty texts. */
export function getUrl(key: string): URLInfo {
  registry ??= new Map(tables.flat().map(({ name, config }) => [name, config]));
  return { ...(registry.get(key) ?? { route: '', desc: '', url: '' }) };
}
