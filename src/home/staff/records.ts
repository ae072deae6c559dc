import type { Id, Sent } from '../../services/request/sent';
import { isSame } from '../../services/isSame';

/** A flag or state: the back end answers numbers, the forms write the texts of their digits. */
export type Digit = number | string;

/** An employee, as staff lists and the login answer one. */
export type EmployeeRecord = Sent<{
  id: Id;
  name: string;
  phone?: string;
  /** 1 shop manager. */
  managerFlag?: Digit;
  /** 1 the company's administrator account, which nobody edits. */
  adminFlag?: Digit;
  /** 1 active, 2 disabled. */
  state?: Digit;
  /** Identity document: "0" ID card, "1" passport. */
  createType?: Digit;
  idcard?: string;
  idcardUrl?: string;
  passportNum?: string;
  passportUrl?: string;
  passportCountry?: string;
  headImgUrl?: string;
  companyId?: string;
  companyName?: string;
  shopId?: Id;
  shopName?: string;
  powerGroupId?: Id;
  powerGroupName?: string;
  /** "1" may start the signing of an electronic contract. Spelled as the back end does. */
  canUseElecEontract?: Digit;
  province?: string;
  city?: string;
  district?: string;
  address?: string;
  remark?: string;
  addTime?: number;
  lastLoginTime?: number;
  nickname?: string;
  personQrcode?: string;
  qrCode?: string;
  postProvince?: string;
  postCity?: string;
  postDetail?: string;
  postPhone?: string;
  postName?: string;
  pushStatisticsToggle?: Digit;
  /** Added by the staff chooser. */
  checked?: boolean;
}>;

/** A post: a named set of permissions with a data scope. Every employee holds one. */
export type PostAuthRecord = Sent<{
  id: Id;
  name: string;
  remark?: string;
  /** Data scope: 0 none, 1 own records, 2 the shop's, 3 the company's. */
  haveRight?: Digit;
  treeContainer?: PowerTreeNode[];
}>;

export interface PowerTree {
  id: Id;
  name: string;
  /** 1 the post holds it. */
  choiceFlag?: number;
  /** Ids of its ancestors from the top down, added by the screens. */
  parentId?: Id[];
}

/** Four levels at most: branch, group, section, permission. A section without children is a permission. */
export interface PowerTreeNode {
  tree: PowerTree;
  children?: PowerTreeNode[] | null;
}

export function roleOf({ managerFlag, adminFlag }: Partial<EmployeeRecord>): string {
  if (isSame(managerFlag, 1)) return '店长';
  return isSame(adminFlag, 1) ? '管理员' : '员工';
}
