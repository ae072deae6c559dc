import { componentTool } from '../../services/publicTool/componentTool';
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
