import { getUrl } from '../app/urlRegistry';
import type { PageAnswer } from '../kit/list/PagedList';
import type { SortInfo } from '../kit/list/pageQuery';
import { request } from '../services/request/request';
import type { Id } from '../services/request/sent';
import type { ContractRow, ShopBookkeepEntry } from './records';
import { HTTP_ContractManage } from './routes';
import type { ShopsByLetter } from './shop/shopChoice';

export const queryContracts = (query: {
  pageNum: number;
  pageSize?: number;
  sortInfos?: SortInfo[];
  /** The lead from which they were made. */
  bizId?: Id;
  bizType?: number;
  contractType?: number;
}) =>
  request.post<PageAnswer<ContractRow> | null>(
    getUrl(HTTP_ContractManage.queryContractList),
    query,
  );

/** Corrects when a worker served, and what she got. */
export const updateAssignment = (record: {
  id: Id;
  effectTime?: number;
  expireTime?: number;
  /** Fen. */
  mustSalary: number;
  actualSalary: number;
}) => request.post('/b/contractassignrecord/update', record);

export const addReceipt = (entry: ShopBookkeepEntry) => request.post('/b/shopbookkeep/add', entry);

export const queryShopsByLetter = () =>
  request.post<ShopsByLetter | null>('/b/shop/queryList4Pinyin', {});
