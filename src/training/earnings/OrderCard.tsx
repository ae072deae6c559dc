/*
 * Draws one course order as a card, from the course name down to what was paid and earned. Two
 * separate facts steer it: the parent's isPaidTab picks the time and its label, while the order's
 * own payState picks between the profit and the notice of cancellation. Both amounts go through
 * amountText, so hiding and missing values look alike here and in the hint above the orders.
 * Calling the student is handled inside the card, but opening the résumé is left to the parent
 * through onResume.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card, CardTitle } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { RowArrow } from '../../kit/RowArrow';
import { StateTag } from '../../kit/StateTag';
import { shownValue } from '../../kit/ValueRow';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { telTool } from '../../services/publicTool/telTool';
import { timeTool } from '../../services/publicTool/timeTool';
import type { Id } from '../../services/request/sent';
import { COURSE_TYPE_LIVE_CLASS } from '../enums';
import { amountText } from './amountText';
import type { CourseOrder } from './api';

interface OrderCardProps {
  /**
   * The card is memoised and props are compared shallowly, so an order object that is rebuilt with
   * equal contents still causes a new render.
   */
  order: CourseOrder;
  /** Of the paid orders; the others were cancelled. */
  isPaidTab: boolean;
  /**
   * Masks the two amounts as '****'; the phone number, names and times stay readable.
   */
  isHidden: boolean;
  /**
   * Should keep its identity between renders of the parent, since a fresh function each time would
   * defeat the memo.
   */
  onResume: (auntId: Id) => void;
}

/** What a student has paid for a course, or nearly. */
export const OrderCard = memo(function OrderCard({
  order,
  isPaidTab,
  isHidden,
  onResume,
}: OrderCardProps) {
  // The phone and auntId also decide whether the call button and the résumé row exist. They are
  // tested with a double negation because a bare empty string or 0 would otherwise become a child
  // of a View, where React Native allows no text.
  const { courseName, courseType, teacherName, studentPhone, auntId, auntName } = order;
  // An orderAmount of 0 reads '0元' and a missing one '--元', so a free order can be told from an
  // unknown amount.
  const { payTime, addTime, orderAmount, payState, companyProfit } = order;
  return (
    <Card style={styles.card}>
      <CardTitle text={courseName}>
        {isSame(courseType, COURSE_TYPE_LIVE_CLASS) && (
          <StateTag text="直播" color={font.color.orange} />
        )}
      </CardTitle>
      <Text style={styles.line}>分享老师：{shownValue(teacherName)}</Text>
      <View style={styles.row}>
        <Text style={styles.line}>
          学{SPACE}员：{shownValue(studentPhone)}
        </Text>
        {!!studentPhone && (
          <Button
            outlined
            size="small"
            title="联系"
            onPress={() => void telTool.call(studentPhone)}
          />
        )}
      </View>
      {!!auntId && (
        <TouchableOpacity
          accessibilityRole="link"
          style={styles.row}
          onPress={() => onResume(auntId)}
        >
          <Text style={styles.line}>
            简{SPACE}历：{shownValue(auntName)}
          </Text>
          <RowArrow size={16} />
        </TouchableOpacity>
      )}
      <Text style={styles.line}>
        {isPaidTab ? '支付时间' : '取消时间'}：
        {timeTool.YYYY_MM_DD_HH_mm_ss(isPaidTab ? payTime : addTime)}
      </Text>
      <View style={styles.ruler}>
        <Line />
      </View>
      <View style={styles.sums}>
        <Text style={text.body}>订单支付：{amountText(orderAmount, isHidden)}元</Text>
        {isSame(payState, 0) ? (
          <Text style={styles.cancelled}>支付已取消</Text>
        ) : (
          <Text style={styles.profit}>收益{amountText(companyProfit, isHidden)}元</Text>
        )}
      </View>
    </Card>
  );
});

/** Makes labels of two characters as wide as those of four. */
const SPACE = '       ';

/**
 * Has to stand before the styles, which read it while the module loads; the component above reads
 * it later, when it renders.
 */
const { text, space, font, colours } = viewStyle;

const styles = StyleSheet.create({
  card: { marginTop: space.edge },
  line: { ...text.body, flexShrink: 1, paddingVertical: 2, color: font.color.c666 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  ruler: { marginVertical: space.gap },
  sums: { flexDirection: 'row', justifyContent: 'space-between', columnGap: space.gap },
  cancelled: { ...text.body, color: colours.alarm },
  profit: { ...text.body, fontWeight: 'bold', color: colours.coursePrice },
});
