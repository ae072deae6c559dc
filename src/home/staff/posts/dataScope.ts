import { isSame } from '../../../services/isSame';
import type { PostAuthRecord } from '../records';

/** Whose records a post may see. */
export const dataScopes = [
  { text: '本人数据', value: '1' },
  { text: '本店数据', value: '2' },
  { text: '本公司数据', value: '3' },
];

export type DataScope = (typeof dataScopes)[number];

const find = (haveRight: PostAuthRecord['haveRight']) =>
  dataScopes.find(({ value }) => value === String(haveRight));

const isNone = (haveRight: PostAuthRecord['haveRight']) => isSame(haveRight, 0);

export const scopeText = (haveRight: PostAuthRecord['haveRight']): string =>
  isNone(haveRight) ? '没有数据权限' : (find(haveRight)?.text ?? '');

/** The scope that the form begins with. "None" cannot be chosen there: the smallest stands in. */
export const scopeToEdit = (haveRight: PostAuthRecord['haveRight']): DataScope | undefined =>
  isNone(haveRight) ? dataScopes[0] : find(haveRight);
