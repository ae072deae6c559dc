import { ask, set } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { Page, SortInfo } from '../../services/request/page';
import type { ContractRecord } from './records';
import { urlRow } from '../../services/navigation/urlTable';

export const contractList = urlRow(
  'queryContractList',
  '/b/contract/queryPageList',
  '查询合同列表',
  'contractmanage',
);

/** Corrects when a worker served, and what she got. */
export const updateAssignment = (record: {
  id: Id;
  effectTime?: number;
  expireTime?: number;
  /** Fen. */
  mustSalary: number;
  actualSalary: number;
}) => set('/b/contractassignrecord/update', record);

/** What narrows a list of contracts. */
export interface ContractFilters {
  /** Part of a customer's or a worker's name. */
  multi?: string;
  contractType?: number;
  state?: Id;
  productId?: Id;
  addUserId?: Id;
  /** 1 for those that end soon. */
  recentExpire?: number;
  recentEffect?: number;
  insuranceState?: number;
  /** 1 with an electronic contract that all have signed. */
  lockedStatus?: number;
  /** The lead from which they were made. */
  bizId?: Id;
  bizType?: number;
}

export const queryContracts = (
  query: ContractFilters & { pageNum: number; pageSize?: number; sortInfos?: SortInfo[] },
) => ask<Page<ContractRecord>>(contractList.config, query);
