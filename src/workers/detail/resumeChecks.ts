import { isSame } from '../../services/isSame';
import type { Sent } from '../../services/request/sent';

export type CreditReport = Sent<{
  apiBillPoList: { itemId: number; commonBo: { checkResult: number } }[];
}>;

interface PowerNode {
  tree: { name: string };
}

export type PowerTree = Sent<{ treeContainer: (PowerNode & { children: PowerNode[] })[] }>;

const IDENTITY_ITEM = 9;
const PASSED = 1;

const hasPassed = (item: NonNullable<CreditReport['apiBillPoList']>[0]) =>
  isSame(item.commonBo?.checkResult, PASSED);

/** A report without an identity item does not speak against the identity. */
export function judgeReport(report: CreditReport | null) {
  const items = report?.apiBillPoList ?? [];
  if (items.length === 0) return { creditState: 0, identityState: 0 } as const;
  const identity = items.find(({ itemId }) => isSame(itemId, IDENTITY_ITEM));
  return {
    creditState: items.every(hasPassed) ? 1 : 2,
    identityState: !identity || hasPassed(identity) ? 1 : 2,
  } as const;
}

/** The right stands in the first or the second level of the tree. */
export function grantsDeletion(tree: PowerTree | null): boolean {
  const top = tree?.treeContainer ?? [];
  return [...top, ...top.flatMap(({ children }) => children ?? [])].some(
    (node) => node.tree?.name === '删除家政员',
  );
}
