/*
 * Gathers the back-end calls about clients: their records, addresses, offline accounts, coupons
 * and packages. Reads go through ask, writes through change or set. Where a list has defaults, the
 * caller's query is spread after them, so its fields win over a default of the same name. Lists by
 * owner depend on a known id, and the screens switch to askNobody when they have none.
 */
import { type Page, type PageQuery, sortBy } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type {
  CleaningClient,
  ClientCouponRecord,
  ClientPackage,
  FoundClient,
  OfflineAccount,
  OfflineBookkeepEntry,
} from './records';
import type { AddressBody, ClientAddress } from '../../shared/address/clientAddress';

/** For a list whose owner is not known: without the owner's id the back end would answer with everybody's rows. */
export const askNobody = async () => ({ dataList: [], totalCount: 0 });

export const queryClients = (query: PageQuery & { customerSearchKey: string }) =>
  ask<Page<CleaningClient>>('/b/customer/queryPageInfoList', query);

/**
 * The answer may be null, so callers need a fallback for a client that is not found.
 */
export const queryClient = (id: Id) => ask<CleaningClient | null>('/b/customer/query', { id });

/**
 * The phone is written together with the remark, so the caller must pass the current one;
 * ClientRemark reads the client again just before saving.
 */
export const updateClientRemark = (id: Id, phone: string, remark: string) =>
  set('/b/customer/update', { id, phone, remark });

/**
 * Searches the address records, not the client records, so its rows are of another type than those
 * of queryClients.
 */
export const searchClientsByPhone = (query: PageQuery & { phoneLike: string }) =>
  ask<Page<FoundClient>>('/b/customeraddress/queryPageListByLikePhone', query);

export const queryAddresses = (query: PageQuery & { customerId: Id }) =>
  ask<Page<ClientAddress>>('/b/customeraddress/queryPageList', query);

export const queryAddress = (id: Id) =>
  ask<ClientAddress | null>('/b/customeraddress/query', { id });

export const addAddress = (address: AddressBody) =>
  change('/b/customeraddress/add', address, { needsData: true });

/**
 * Needs the id of the address itself on top of the body that addAddress takes.
 */
export const updateAddress = (address: AddressBody & { id: Id }) =>
  set('/b/customeraddress/update', address, { needsData: true });

/** Makes an address the one where the client is usually served. */
export const resetDefaultAddress = (customerId: Id, id: Id) =>
  set('/b/customeraddress/resetDefault', { customerId, id, defaultFlag: 1 });

/**
 * Null is a valid answer and counts as a balance of 0 in balanceOf, which keeps undefined for an
 * account that was not read yet.
 */
export const queryOfflineAccount = (userId?: Id) =>
  ask<OfflineAccount | null>('/b/customerofflineaccount/queryOffline', { userId });

/**
 * The caller supplies the page number with each call; the page size is fixed here.
 */
export const queryOfflineEntries = (query: { userId: Id; pageNum: number }) =>
  ask<Page<OfflineBookkeepEntry>>('/b/customerofflineaccount/queryOfflineBookkeep', {
    pageSize: 20,
    ...query,
  });

/**
 * Shared by recharge and deduction. Both amounts accept '' besides a number, so a field left blank
 * can be passed on without being turned into 0.
 */
interface OfflineChange {
  userId: Id;
  principal: number | '';
  giveCash: number | '';
}

/**
 * Unlike a deduction, a recharge must also say how it was paid.
 */
export const rechargeOffline = (recharge: OfflineChange & { payType: number }) =>
  change('/b/customerofflineaccount/rechargeOffline', recharge, { needsData: true });

export const deductOffline = (deduction: OfflineChange) =>
  change('/b/customerofflineaccount/deductOffline', deduction, { needsData: true });

/** Those that can still be used. */
export const queryCoupons = (query: { receiverId: Id; pageNum: number }) =>
  ask<Page<ClientCouponRecord>>('/b/coupon/queryPageList', {
    pageSize: 20,
    state: 0,
    minExpireTime: Date.now(),
    ...query,
  });

/**
 * Null is possible here and is not the same as 0, so the caller decides how to show it.
 */
export const countPackages = (id?: Id) =>
  ask<number | null>('/b/consumerpackage/queryCount', { id });

/** Those that are still running. */
export const queryPackages = (query: { receiverId: Id; pageNum: number }) =>
  ask<Page<ClientPackage>>('/b/consumerpackage/queryPageList', {
    state: 1,
    pageSize: 20,
    sortInfos: sortBy('addTime'),
    ...query,
  });

/**
 * Looks up by the package's own id, whereas queryPackages goes by the client's as receiverId.
 */
export const queryPackage = (id: Id) =>
  ask<ClientPackage | null>('/b/consumerpackage/query', { id });
