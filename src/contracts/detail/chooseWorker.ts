import { isSame } from '../../services/isSame';
import { componentTool } from '../../kit/menus/componentTool';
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
  componentTool.showSelectList({
    dataSource: workers.map((worker) => ({
      text: textOf(worker),
      value: String(worker.contractAssignAuntId),
    })),
    // A host may answer without a choice.
    onSelect(chosen?: { value?: unknown }) {
      const worker = workers.find((each) => String(each.contractAssignAuntId) === chosen?.value);
      if (worker) onChoose(worker);
    },
  });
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
