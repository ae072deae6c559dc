import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import { ORDER_STATE_DELETE, stateConfig } from '../orderStates';
import type { CourseStudentRel } from '../../../shared/student/records';

const NOT_YET = '未报证';

/** How far the certificate of a student's course is. A deleted order counts for none. */
export function reportState({ orderVO }: CourseStudentRel) {
  if (!orderVO?.id) return { text: NOT_YET, color: viewStyle.font.color.orange };
  const state = stateConfig(orderVO.certOrderSate);
  return isSame(orderVO.certOrderSate, ORDER_STATE_DELETE) ? { ...state, text: NOT_YET } : state;
}
