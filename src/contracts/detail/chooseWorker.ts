import { isSame } from '../../services/values/isSame';
import { openSheet } from '../../kit/pickers/openSheet';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { Id } from '../../services/request/sent';
import { tellWords } from '../../services/feedback/tellFailure';
import { WORKER } from '../../shared/books/books';
import { periodText } from '../../shared/contract/periodText';
import type { ContractCostDetail } from '../records';

export const workersOf = (costs?: ContractCostDetail[] | null): ContractCostDetail[] =>
  costs?.filter(({ type }) => isSame(type, WORKER)) ?? [];

/** A worker's name, and when she served where that alone tells two apart. */
function nameAmong(workers: ContractCostDetail[], { name, ...worker }: ContractCostDetail) {
  const period = periodText(worker);
  if (!name) return period;
  const isTelling = workers.filter((other) => other.name === name).length === 1;
  return isTelling ? name : `${name}(${period})`;
}

/** Takes the one worker of a contract, or has the user choose among those who have served on it. */
export function chooseWorker(
  workers: ContractCostDetail[],
  onChoose: (worker: ContractCostDetail) => void,
  noteOf = (_worker: ContractCostDetail) => '',
): void {
  if (!workers.length) {
    const name = getAuntCallName();
    return tellWords(`合同还没有安排${name}，请先修改合同选择${name}`);
  }
  if (workers.length === 1) return onChoose(workers[0]!);
  openSheet(
    workers.map((worker, index) => ({
      text: nameAmong(workers, worker) + noteOf(worker),
      value: index,
    })),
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
