import { isSame } from '../../services/values/isSame';
import type { CleanServiceOrder } from './records';

/** Those who are to come. A later dispatch replaces the workers of the one before. */
export const nowAssigned = ({
  auntAssignRecordList,
}: Pick<CleanServiceOrder, 'auntAssignRecordList'>) =>
  (auntAssignRecordList ?? []).filter(({ historyFlag }) => !isSame(historyFlag, 1));
