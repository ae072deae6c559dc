/*
 * Builds the text above the orders from the tab, the names of the chosen filters and the
 * statistics. The cancelled tab gets a fixed piece of advice and uses neither names nor figures.
 * On the paid tab missing figures show as '--', and isHidden masks the amounts but not the counts.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { amountText } from './amountText';
import type { OrderStatistics } from './api';

interface OrderHintProps {
  isPaidTab: boolean;
  /** Of the chosen staff member, course and period. */
  names: (string | undefined)[];
  /** Missing before the first answer. */
  statistics?: OrderStatistics | null;
  isHidden: boolean;
}

const givenUp =
  '提示:这部分学员尝试支付但是又取消了,可能有购买意向,可以电话或微信联系,进一步沟通转化。如已购买可忽略。';

/** Above the orders: what they come to, or what to do about them. */
export function OrderHint({ isPaidTab, names, statistics, isHidden }: OrderHintProps) {
  // The empty object stands in for both null and undefined, so the figures become undefined
  // instead of the destructuring throwing.
  const { totalOrderNum, teacherOrderNum, teacherOrderAmount } = statistics ?? {};
  const { referralOrderNum, referralOrderAmount } = statistics ?? {};
  if (!isPaidTab) return <Text style={styles.hint}>{givenUp}</Text>;
  // The order is fixed as staff, course, period, and an unchosen one must keep its place as
  // undefined. Three undefined names read '全部员工、全部课程在全部时间段'.
  const [staff, course, period] = names.map((name) => name ?? '全部');
  const sum = (fen?: number | null) => (
    <Text style={styles.sum}>{amountText(fen, isHidden)}元</Text>
  );
  return (
    <Text style={styles.hint}>
      {staff}员工、{course}课程在{period}时间段，共有{totalOrderNum ?? '--'}笔订单，
      其中业务老师订单
      {teacherOrderNum ?? '--'}单共{sum(teacherOrderAmount)}， 转介绍订单{referralOrderNum ?? '--'}
      单共
      {sum(referralOrderAmount)}。
    </Text>
  );
}

const { text, space, colours } = viewStyle;

const styles = StyleSheet.create({
  hint: { ...text.note, marginTop: space.gap, marginHorizontal: space.edge },
  sum: { color: colours.coursePrice },
});
