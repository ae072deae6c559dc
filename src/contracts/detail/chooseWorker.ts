import { isSame } from '../../services/isSame';
import { openSheet } from '../../kit/pickers/openSheet';
import type { Id } from '../../services/request/sent';
import type { ContractCostDetail } from '../records';

/** Takes the one worker of a contract, or has the user choose among those who have served on it. */
export function chooseWorker(
  workers: ContractCostDetail[],
  textOf: (worker: ContractCostDetail) => string,
  onChoose: (worker: ContractCostDetail) => void,
): void {
  if (workers.length === 1) {
    onChoose(workers[0]!);
    return;
  }
  openSheet(
    workers.map((worker, index) => ({ text: textOf(worker), value: index })),
    undefined,
    (index) => onChoose(workers[index]!),
  );
}

/** Who serves now, before those whom she has replaced. */
export function presentFirst(
  workers: ContractCostDetail[],
  auntId: Id | null | undefined,
): ContractCostDetail[] {
  const isPresent = ({ userId }: ContractCostDetail) => Number(isSame(userId, auntId));
  return [...workers].sort(
    (one, other) =>
      isPresent(other) - isPresent(one) || (other.expireTime ?? 0) - (one.expireTime ?? 0),
  );
}
