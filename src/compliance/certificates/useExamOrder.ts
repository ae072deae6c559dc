import { useSend } from '../../kit/sending/useSend';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Navigation } from '../../services/navigation/navigation';
import { orderResource } from '../../services/payment/payment';
import type { Id } from '../../services/request/sent';
import type { ApplyForAuntInfoForm } from './records';

/**
 * Orders the exam of a course for some workers. It is paid on the order's own
 * screen, which `open` shows. Of a row of a list, `check` refuses what a colleague has
 * ordered meanwhile, and `note` hears at once which one has its order now.
 */
export const useExamOrder = (
  navigation: Navigation,
  open: (orderId: Id) => void,
  {
    check,
    note,
  }: { check?: (row: Id) => Promise<void>; note?: (orderId: Id, row: Id) => void } = {},
) =>
  useSend({
    send: async (productId: Id, applyForAuntInfoFormList: ApplyForAuntInfoForm[], row?: Id) => {
      if (row) await check?.(row);
      return orderResource(
        productId,
        applyForAuntInfoFormList.length,
        { applyForAuntInfoFormList },
        '提交订单失败，请重试！',
      );
    },
    loading: '提交中...',
    stays: true,
    what: (...[productId, workers]) => ['exam', productId, workers],
    next: (orderId) => open(orderId),
    tell: (orderId, ...[, , row]) => {
      if (row) note?.(orderId, row);
      // Who has left is not shown the order.
      if (!navigation.isFocused()) {
        MessageTips.showTips('考试订单已提交，尚未支付，请到“报名记录”查看');
      }
    },
  }).send;
