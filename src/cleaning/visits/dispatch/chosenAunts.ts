import { isSame } from '../../../services/values/isSame';
import type { Id } from '../../../services/request/sent';
import type { DispatchedAunt } from '../routes';

const has = (aunts: readonly DispatchedAunt[], { id }: DispatchedAunt) =>
  aunts.some((aunt) => isSame(aunt.id, id));

const ledBy = (aunts: readonly DispatchedAunt[], leader?: Id | null) =>
  aunts.map((aunt) => ({ ...aunt, leaderFlag: isSame(aunt.id, leader) ? 1 : 0 }));

/** Adds a worker, or takes her away. One alone leads nobody; who has `led` goes on until another one does. */
export function withToggled(
  aunts: DispatchedAunt[],
  aunt: DispatchedAunt,
  led?: Id | null,
): DispatchedAunt[] {
  const next = has(aunts, aunt)
    ? aunts.filter(({ id }) => !isSame(id, aunt.id))
    : [...aunts, { ...aunt, leaderFlag: 0 }];
  if (next.length < 2) return ledBy(next);
  return next.some(({ leaderFlag }) => leaderFlag) ? next : ledBy(next, led);
}

/** Makes a worker the leader, and adds her for it; nothing where she would lead nobody. */
export function withLeader(
  aunts: DispatchedAunt[],
  aunt: DispatchedAunt,
): DispatchedAunt[] | undefined {
  const next = has(aunts, aunt) ? aunts : [...aunts, aunt];
  return next.length < 2 ? undefined : ledBy(next, aunt.id);
}
