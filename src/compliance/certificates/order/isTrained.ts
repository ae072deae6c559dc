import { isSame } from '../../../services/isSame';
import type { ExamOrderRecord } from '../records';

/** Whether the order's students were trained offline. Where there are none, nobody lacks it. */
export function isTrained({ applyForAunts }: ExamOrderRecord): boolean {
  const student = applyForAunts?.[0];
  return !student || isSame(student.offlineTrainingFlag, 1);
}
