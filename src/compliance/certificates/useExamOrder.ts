import { useSend } from '../../kit/useSend';
import { orderResource } from '../../services/payment';
import type { Id } from '../../services/request/sent';
import type { ApplyForAuntInfoForm } from './records';

/** Orders the exam of a course for some workers. It is paid on the order's own screen. */
export const useExamOrder = (onOrdered: (orderId: Id) => void) =>
  useSend(
    (productId: Id, applyForAuntInfoFormList: ApplyForAuntInfoForm[]) =>
      orderResource(
        productId,
        applyForAuntInfoFormList.length,
        { applyForAuntInfoFormList },
        '提交订单失败，请重试！',
      ),
    { loading: '提交中...', stays: true },
    (orderId) => onOrdered(orderId),
  ).send;
