import { useCallback, useState } from 'react';
import { useLater } from '../../kit/useLater';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import type { Navigation } from '../../services/navigation';
import { orderPayAction, payFromBalance } from '../../services/payment';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/useSend';
import { salePriceOf } from '../coursePrice';
import type { CourseRecord } from '../records';
import { endCourseOrder, orderForCourse } from './courseOrder';
import { CoursePayPanel, type PayRoad } from './CoursePayPanel';
import { queryBalance } from '../../services/balance';

const PAUSE = 1000;
/** The sheet is still open, and says enough. */
const notOrdered = {};

interface Offer {
  course: CourseRecord;
  balance: number;
}

/**
 * Buys courses for the company: through WeChat where its balance is too small,
 * else the way that is chosen on the sheet. One purchase runs at a time.
 */
export function useCoursePurchase(navigation: Navigation, onPaid: (course: CourseRecord) => void) {
  const [offer, setOffer] = useState<Offer>();
  const [isOpen, setOpen] = useState(false);
  const later = useLater();

  const payOrder = async (courseId: Id, orderId: Id | undefined, road: PayRoad) => {
    if (orderId !== undefined && road === 'balance') await payFromBalance(orderId);
    if (orderId !== undefined && road === 'wechat') {
      // A payment page must be reachable, and the payment has an indicator of its own.
      MessageTips.hideLoading();
      await orderPayAction(navigation, orderId);
    }
    endCourseOrder(courseId);
  };

  const { send } = useSend(
    async (course: CourseRecord, road: PayRoad | undefined): Promise<Offer | undefined> => {
      if (road) {
        const orderId = await orderForCourse(course.id).catch(() => Promise.reject(notOrdered));
        setOpen(false);
        await payOrder(course.id, orderId, road);
        return undefined;
      }
      const balance = Number((await queryBalance()) ?? 0);
      if (salePriceOf(course) <= balance) return { course, balance };
      await payOrder(course.id, await orderForCourse(course.id), 'wechat');
      return undefined;
    },
    {
      stays: true,
      // Without an answer about the balance nothing has begun.
      failed: (failure) =>
        failure === undefined || failure === notOrdered ? '' : failureText(failure) || '支付失败',
    },
    (choice, course) => {
      if (choice) {
        setOffer(choice);
        setOpen(true);
        return;
      }
      onPaid(course);
      later(() => MessageTips.showTips('支付成功'), PAUSE);
    },
  );

  const checkBalanceAndBuy = useCallback(
    (course: CourseRecord) => void send(course, undefined),
    [send],
  );
  return {
    checkBalanceAndBuy,
    payPanel: (
      <CoursePayPanel
        visible={isOpen}
        classInfo={offer?.course}
        balance={offer?.balance ?? 0}
        onPay={(road) => offer && void send(offer.course, road)}
        onClose={() => setOpen(false)}
      />
    ),
  };
}
