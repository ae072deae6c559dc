/*
 * Draws one bought course as a card: its name with a tag for the kind, the time of payment, and
 * the sums where money was paid. It is drawn from the record alone and offers no action.
 */
import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../../kit/Card';
import { Line } from '../../../kit/Line';
import { Text } from '../../../look/primitives';
import { StateTag } from '../../../kit/StateTag';
import { viewStyle } from '../../../look/viewStyle';
import { yuanOf } from '../../../services/values/money';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { PurchasedCourse } from '../records';

/**
 * A type beyond these two finds nothing, and the card then goes without a tag.
 */
const kinds: Record<string, string> = { 1: '录播', 2: '直播' };

/** A course that the student has bought, and what the shop has of it. */
export function PurchasedCourseCell({ item }: { item: PurchasedCourse }) {
  // `payCash` decides on the whole foot: null, 0 or "0.00" becomes 0 and hides the profit too,
  // whatever its amount.
  const { name, type, payTime, payCash, profit } = item;
  const kind = kinds[String(type)];
  return (
    <Card>
      <CardTitle text={name}>
        {!!kind && <StateTag text={kind} color={viewStyle.font.color.orange} />}
      </CardTitle>
      <Text style={text.note}>支付时间: {timeTool.YYYY_MM_DD_HH_mm(payTime)}</Text>
      {Number(payCash ?? 0) !== 0 && (
        <View style={styles.foot}>
          <Line />
          <View style={styles.sums}>
            <Text style={text.body}>订单支付：{yuanOf(payCash)}元</Text>
            <Text style={text.body}>收益{yuanOf(profit)}元</Text>
          </View>
        </View>
      )}
    </Card>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  foot: { marginTop: space.edge },
  sums: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: space.gap },
});
