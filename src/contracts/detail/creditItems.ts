import { hasPassed, type CreditReport } from '../../shared/credit/records';
import { isSame } from '../../services/values/isSame';

/** One check of a worker's credit. */
export interface CreditItem {
  id: number;
  label: string;
  hasPassed: boolean;
}

const checks = [
  [4, '不良记录'],
  [5, '涉诉信息'],
  [6, '失信名单'],
  [9, '身份认证'],
  [10, '手机认证'],
] as const;

/** What a report says of each check; one that it lacks has not been passed. */
export const creditItemsOf = (report: CreditReport | null): CreditItem[] =>
  checks.map(([id, label]) => {
    const item = report?.apiBillPoList?.findLast(({ itemId }) => isSame(itemId, id));
    return { id, label, hasPassed: !!item && hasPassed(item) };
  });
