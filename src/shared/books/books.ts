import type { Digit, Id, Sent } from '../../services/request/sent';

/*
 * The shop's books, and the numbers by which they and the back end tell one
 * entry from another.
 */

/** `inOutType`, as the shop sees it. */
export const RECEIVED = 1;
export const PAID = 2;

/** `userType`: whose money it is. */
export const CUSTOMER = 1;
export const WORKER = 6;

/** `bizType`: what the entry belongs to. A contract, too, says by it that it came of a lead. */
export const A_LEAD = 1;
export const A_CONTRACT = 2;
export const A_WORK_ORDER = 4;

/** `payType` of the account for what is paid by hand: there is nothing to scan. */
export const BY_HAND = 5;

/** One of the shop's collection accounts. */
export interface PayAccount {
  payType: number;
  payTypeName: string;
  qrcodeIsOpen?: string | number;
  qrcode?: string;
}

/** One movement of money, as it is entered. */
export interface ShopBookkeepEntry {
  bizNo?: Id;
  bizType?: number;
  /** Fen, never negative. */
  amount: number;
  inOutType: number;
  /** What the money is for. */
  itemName: string;
  payType?: number;
  remark: string;
  /** The customer or the worker. */
  userId: Id;
  phone?: string;
  userType: number;
  /** The assignment for which a worker pays or is paid. */
  sceneNo?: string;
  sceneType?: number;
}

/** Money that belongs to neither a customer nor a worker. */
export interface MixedEntry {
  inOutType: string;
  payType: number;
  /** Fen. */
  amount: number;
  remark: string;
}

/** An entry as it is read. */
export type BookEntry = Sent<{
  id: Id;
  addTime: number;
  addUserName: string;
  userType: Digit;
  userName: string;
  inOutType: Digit;
  itemName: string;
  /** The item, in the words of a visit. */
  financeType: string;
  payType: number;
  payTypeName: string;
  remark: string;
  /** Fen. */
  amount: number;
  /** What the collection account held after it. */
  balance: number;
}>;
