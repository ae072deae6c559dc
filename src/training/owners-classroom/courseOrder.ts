import { queryOrder } from '../../shared/order/api';
import { globalValueConfig } from '../../services/globalValueConfig';
import { isSame } from '../../services/isSame';
import { given } from '../../services/request/envelope';
import type { Id } from '../../services/request/sent';
import { createCourseOrder } from './api';

/** Orders whose payment has not been seen to end, by company and course. */
const open = new Map<string, Id>();

const keyOf = (courseId: Id) => `${globalValueConfig.userInfo?.companyId ?? ''}/${courseId}`;

/**
 * The order to pay for a course. A further try pays the order of the one before:
 * a second order would be paid as well. Nothing when that one turns out to be
 * paid, because only the answer to its payment was lost.
 */
export async function orderForCourse(courseId: Id): Promise<Id | undefined> {
  const key = keyOf(courseId);
  const held = open.get(key);
  if (held !== undefined) {
    const order = given(await queryOrder(held));
    if (isSame(order.payState, 0) && !isSame(order.combineState, 3)) return held;
    open.delete(key);
    if (isSame(order.payState, 1)) return undefined;
  }
  const created = await createCourseOrder(courseId);
  open.set(key, created);
  return created;
}

export const endCourseOrder = (courseId: Id) => void open.delete(keyOf(courseId));
