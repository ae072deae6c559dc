import type { Page } from '../services/request/page';
import { ask, change, set } from '../services/request/request';
import type { Id, Sent } from '../services/request/sent';
import { ofLogin } from '../services/login/session';
import { withoutEmpty } from '../services/values/withoutEmpty';
import type {
  ContractBody,
  ContractCostDetail,
  ContractProduct,
  ContractTemplate,
  ElecContract,
  KnownCustomer,
} from './records';
import type { ShopsByLetter } from './shop/shopChoice';
import type { ContractRecord } from '../shared/contract/records';

/* Contracts */

const DOMESTIC_SERVICES = 11;

const photos = ofLogin(() => ({
  /** The last change of paper photos, done or on its way. */
  stored: Promise.resolve() as Promise<unknown>,
  /** Counts the beginnings and ends of such changes. */
  steps: 0,
}));

/** An answer that a change of photos has overtaken would bring back the former ones: it is asked again. */
export async function queryContract(id: Id): Promise<ContractRecord | null> {
  const held = photos();
  const asked = held.steps;
  // Sent before anything is waited for, else a load doesn't learn that it shows a contract.
  const contract = await ask<ContractRecord | null>('/b/contract/query', { id });
  await held.stored;
  if (asked !== held.steps) return queryContract(id);
  const enclosureList = withoutEmpty(contract?.enclosureList);
  return contract && { ...contract, id: contract.id ?? id, enclosureList };
}

export const queryCostDetails = async (id: Id) =>
  (await ask<ContractCostDetail[] | null>('/b/contract/costDetailList', {
    id,
  })) ?? [];

export const addContract = (contract: ContractBody) => change('/b/contract/add', contract);

/** Adds one that came of a lead (`bizType` 1). */
export const createContract = (contract: ContractBody & { bizId: Id; bizType: number }) =>
  change('/b/contract/create', contract);

export const updateContract = (contract: ContractBody & { id: Id }) =>
  set('/b/contract/update', contract);

export const deleteContract = (id: Id) => set('/b/contract/delete', { id });

/**
 * Replaces the photos of the paper contract by what `change` makes of those that are stored.
 * One change follows the other: each brings the whole list.
 */
export function updateContractPhotos(id: Id, change: (stored: string[]) => string[]) {
  const held = photos();
  const answer = held.stored.then(async () => {
    const contract = await ask<ContractRecord | null>('/b/contract/query', { id });
    const enclosureList = change(withoutEmpty(contract?.enclosureList));
    return set('/b/contract/updateEnclosure', { enclosureList, id }, { needsData: true });
  });
  const count = () => held.steps++;
  count();
  held.stored = answer.then(count, count);
  return answer;
}

/** The shop's services of domestic work. */
export async function queryContractProducts(): Promise<ContractProduct[]> {
  const page = await ask<Page<ContractProduct>>('/b/product/queryDictionary', {
    cateId: DOMESTIC_SERVICES,
    showCateId: 1,
  });
  return page?.dataList ?? [];
}

/** Answers with nothing for an unknown number. */
export const queryCustomerByPhone = (phone: string) =>
  ask<KnownCustomer | null>('/b/customer/queryByPhone', { phone });

/* States and workers */

/** Answers with a value once the service has begun. */
export const startService = (start: {
  contractId: Id;
  auntId: Id;
  auntMidFee: number;
  auntSalary: number;
  customerMidFee: number;
  workDay: number;
  effectTime: number;
}) => set<unknown>('/b/contract/startService', start);

/** Ends, pauses or cancels a contract; answers with a value once that is done. */
export const updateContractState = (
  change: { id: Id } & (
    | { state: 4; isContinue: '0' | '1'; downTime?: string; continueTime?: string }
    | { state: 3; postponeState: 0 | 1 }
    | { state: 2; cancelReasonState: string; backFee: string; cancelReason: string }
  ),
) => set<unknown>('/b/contract/updateState', change);

/** Sends another worker to the customer. */
export const changeAssignAunt = (assignment: {
  contractId: Id;
  auntId: Id;
  auntMidFee: number;
  auntSalary: number;
  effectTime: number;
  expireTime: number;
  workDay: number;
  /** Maternity care only. */
  contractMoney?: number | '';
}) => change('/b/contractassignrecord/changeAssignAunt', assignment);

/* Reminders and complaints */

export const addContractReminder = (remind: {
  tagId: Id;
  contractId: Id;
  /** "YYYY-MM-DD HH:mm:00"; empty when none was chosen. */
  alertTime: string;
  remark: string;
  remindType: number;
  remindInterval: number;
}) => change('/b/taskremind/addCustomForContractTodo', remind);

export const addComplaint = (complaint: {
  bizNo: Id;
  bizType: number;
  reason: string;
  remark: string;
}) => change('/core/complaint/add', complaint, { needsData: true });

/* Electronic contracts */

export const queryElecContracts = (contractId: Id) =>
  ask<Page<ElecContract>>('/b/eleccontract/queryElecContractPageList', {
    contractId,
    pageNum: 0,
    pageSize: 1000,
  });

export const queryElecContract = (lqContractId: Id) =>
  ask<ElecContract | null>('/b/eleccontract/company/queryContract', { lqContractId });

/** Whether the shop may have contracts signed now, and where it can see to that. */
export type SignValidity = Sent<{
  /** 1 when it may. */
  state: number;
  description: string;
  /** Whether to offer the settings. */
  showSetting: number | boolean;
  /** Whose seal is used: 1 the company's, 2 the shop's own. */
  linkPage: number;
}>;

export const querySignValidity = () => ask<SignValidity | null>('/b/eleccontract/signValid', {});

/** Whether the contract has a document that was signed with real names. */
export const containsRealSign = (id: Id) =>
  ask<boolean | null>('/b/eleccontract/containRealSign', { id });

/** Address of the page on which a party signs: 1 the customer, 6 the worker, 90 the shop. */
export const findSignAddress = (lqContractId: Id, userType: 1 | 6 | 90) =>
  ask<string | null>('/b/eleccontract/findSignAddress', { lqContractId, userType });

export const deleteElecContract = (lqContractId?: Id | null, contractId?: Id | null) =>
  set('/b/eleccontract/obsoleteContract', {
    ...(lqContractId != null && { lqContractId }),
    ...(contractId != null && { contractId }),
  });

/** Makes a new document of one that was begun. */
export const recreateElecContract = (id: Id) =>
  change<
    Sent<{
      lqContractId: Id;
      companyId: string;
      contractId: Id;
      templateId: Id;
    }>
  >('/b/eleccontract/reCreateContract', { id }, { needsData: true });

/** Templates for a service, all in one page: type 2 those of the company and the shop, 1 the system's. */
export async function queryTemplatesForContract({
  type,
  itemId,
  contractId,
}: {
  pageNum: number;
  type: number;
  itemId: Id;
  contractId: Id;
}) {
  const page = await ask<Page<ContractTemplate>>('/b/eleccontract/queryTplListForType', {
    type,
    itemId,
    contractId,
    pageSize: 100,
  });
  return { ...page, totalCount: page?.dataList?.length ?? 0 };
}

/* Choices of the filter */

export async function queryServices() {
  const page = await ask<Page<Sent<{ id: Id; name: string }>>>('/b/product/queryDictionary', {
    cateId: DOMESTIC_SERVICES,
    state: 1,
    showCateId: 1,
    pageNum: 0,
    pageSize: 500,
  });
  return page?.dataList;
}

/* Shops */

export const queryShopsByLetter = () => ask<ShopsByLetter | null>('/b/shop/queryList4Pinyin', {});
