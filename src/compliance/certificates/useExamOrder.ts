import { orderResource } from '../../services/payment';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/useSend';
import type { ApplyForAuntInfoForm } from './records';

/** Orders the exam of a course for some workers. What else is sent along is handed on with the order's id. */
export const useExamOrder = <About extends unknown[]>(
  onOrdered: (orderId: Id, ...about: About) => void,
) =>
  useSend(
    (productId: Id, applyForAuntInfoFormList: ApplyForAuntInfoForm[], ..._about: About) =>
      orderResource(
        productId,
        applyForAuntInfoFormList.length,
        { applyForAuntInfoFormList },
        '提交订单失败，请重试！',
      ),
    { loading: '提交中...', stays: true },
    (orderId, _productId, _form, ...about) => onOrdered(orderId, ...about),
  ).send;
