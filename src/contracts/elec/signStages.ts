import { isSame } from '../../services/values/isSame';
import type { ElecContract } from '../records';

const ARCHIVED = 99;
const THREE_PARTIES = 3;

export const hasSigned = (flag?: number | null) => isSame(flag, 1);

/** Signed plainly and kept, without a proof of who has signed. */
export const isPlainlySigned = ({ dockCompany }: ElecContract) => isSame(dockCompany, ARCHIVED);

export const isLocked = ({ lockedStatus }: ElecContract) => isSame(lockedStatus, 1);

/**
 * Whether customer and worker are still to be asked to sign. Where the worker
 * is no party of the document, that lasts until it is locked.
 */
export function awaitsParties(record: ElecContract, isWithCustomer: boolean): boolean {
  const { companySigned, customerSigned, auntSigned, contractDutySide } = record;
  if (hasSigned(companySigned) && isLocked(record)) return false;
  const awaitsWorker = !isSame(contractDutySide, THREE_PARTIES) || !hasSigned(auntSigned);
  return awaitsWorker || (isWithCustomer && !hasSigned(customerSigned));
}
