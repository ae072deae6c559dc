import { isSame } from '../../services/values/isSame';
import type { EmployeeRecord } from '../../services/staff';
import type { Digit, Id, Sent } from '../../services/request/sent';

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
