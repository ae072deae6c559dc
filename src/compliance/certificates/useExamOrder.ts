import { failureText } from '../../services/hostCall';
import { orderResource } from '../../services/payment';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../services/useSend';
import type { ApplyForAuntInfoForm } from './records';

/** Orders the exam of a course for some workers. */
export const useExamOrder = (onOrdered: (orderId: Id) => void) =>
  useSend(
    (productId: Id, applyForAuntInfoFormList: ApplyForAuntInfoForm[]) =>
      orderResource(productId, applyForAuntInfoFormList.length, { applyForAuntInfoFormList }),
    {
      loading: '提交中...',
      failed: (failure) => failureText(failure) || '提交订单失败，请重试！',
      stays: true,
    },
    onOrdered,
  ).send;
