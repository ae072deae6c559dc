import { CheckItem, hasPassed, type CreditReport } from '../../shared/credit/records';
import { isSame } from '../../services/values/isSame';
import type { Sent } from '../../services/request/sent';

interface PowerNode {
  tree: { name: string };
}

export type PowerTree = Sent<{ treeContainer: (PowerNode & { children: PowerNode[] })[] }>;

/** A report without an identity item does not speak against the identity. */
export function judgeReport(report?: CreditReport | null) {
  const items = report?.apiBillPoList ?? [];
  if (items.length === 0) return { creditState: 0, identityState: 0 } as const;
  const identity = items.find(({ itemId }) => isSame(itemId, CheckItem.identity));
  return {
    creditState: items.every(hasPassed) ? 1 : 2,
    identityState: !identity || hasPassed(identity) ? 1 : 2,
  } as const;
}

/** The right stands in the first or the second level of the tree. */
export function grantsDeletion(tree?: PowerTree | null): boolean {
  const top = tree?.treeContainer ?? [];
  return [...top, ...top.flatMap(({ children }) => children ?? [])].some(
    (node) => node.tree?.name === '删除家政员',
  );
}
