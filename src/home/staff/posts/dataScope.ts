import { isSame } from '../../../services/values/isSame';
import type { PostAuthRecord } from '../records';

/** Whose records a post may see. */
export const dataScopes = [
  { text: '本人数据', value: '1' },
  { text: '本店数据', value: '2' },
  { text: '本公司数据', value: '3' },
];

export type DataScope = (typeof dataScopes)[number];

/** Some posts have none. It is not offered, but stays until another one is chosen. */
const none: DataScope = { text: '没有数据权限', value: '0' };

export const scopeOf = (haveRight: PostAuthRecord['haveRight']): DataScope | undefined =>
  [none, ...dataScopes].find(({ value }) => isSame(value, haveRight));
