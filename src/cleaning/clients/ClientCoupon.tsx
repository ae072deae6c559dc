/*
 * Lists a client's coupons page by page, each as a card with its value, the least spending, the
 * period of use and the day it was received. The client comes from the route, and without an id
 * askNobody takes the place of the real query. Times pass through dayText, which copes with both
 * of the forms they arrive in and writes dates with dots.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { timeTool } from '../../services/publicTool/timeTool';
import { askNobody, queryCoupons } from './api';
import type { ClientCouponRecord } from './records';

/**
 * Put together once when the module loads, so every card refers to the same picture.
 */
const TEAR_PICTURE = `${settings.hosts.image}/queloresource/appimage/client_coupon.png`;

/** The coupons that a client can still use. */
export function ClientCoupon({ route }: ScreenProps<'ClientCoupon'>) {
  // The id is sent as receiverId, since the list is chosen by who holds the coupon.
  const { id } = route.params;
  const pages = usePages({ receiverId: id }, id ? queryCoupons : askNobody);
  return (
    <View style={viewStyle.style.page}>
      <PagedRows pages={pages} renderItem={(coupon) => <CouponCard coupon={coupon} />} />
    </View>
  );
}

/** A text, but it may also come in milliseconds, as most times do. */
const dayText = (time?: string | null) =>
  (Number(time) ? timeTool.YYYY_MM_DD(time) : (time ?? '')).replaceAll('-', '.');

/**
 * For its dates, dayText tells the two forms apart with Number. '2024-05-01' gives NaN, so the
 * text is kept and becomes '2024.05.01', while a string of digits is formatted by timeTool first.
 * A missing time counts as 0 and yields an empty string, which leaves just the dash between two
 * missing dates.
 */
function CouponCard({ coupon }: { coupon: ClientCouponRecord }) {
  // effectTime and expireTime bound the period of use, while addTime is shown as the day of
  // receipt.
  const { parvalue, usePrice, productFlag, effectTime, expireTime, addTime } = coupon;
  // The condition appears twice, under the value and in the instructions at the bottom, and one
  // constant keeps the two alike.
  const bound = `满${yuanOf(usePrice)}元可用`;
  return (
    <Card>
      <View style={styles.row}>
        <View style={styles.value}>
          <Text style={styles.sign}>
            ￥<Text style={styles.amount}>{yuanOf(parvalue)}</Text>
          </Text>
          <Text style={text.note}>{bound}</Text>
        </View>
        <View style={styles.texts}>
          <Text style={text.body}>
            {`适用项目:${isSame(productFlag, 1) ? '有商品限制' : '全场通用'}`}
          </Text>
          <Text
            style={text.note}
          >{`用券时间:${dayText(effectTime)} - ${dayText(expireTime)}`}</Text>
          <Text style={text.note}>{`领取时间:${dayText(addTime)}`}</Text>
        </View>
      </View>
      <Image source={{ uri: TEAR_PICTURE }} resizeMode="stretch" style={styles.tear} />
      <Text style={text.hint}>{`使用说明：${bound}`}</Text>
    </Card>
  );
}

const { text, space, font } = viewStyle;

/**
 * The negative side margins let the tear line reach space.edge beyond the card's content on both
 * sides, and the picture is stretched to that width at a fixed height of 12. The least width of
 * the value column keeps the texts of different coupons aligned as long as the amounts are short.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  value: { alignItems: 'center', minWidth: 96, marginRight: space.edge },
  sign: { fontSize: 14, color: font.color.orange },
  amount: { fontSize: 24, fontWeight: 'bold' },
  texts: { flex: 1, rowGap: space.line },
  tear: { height: 12, marginVertical: space.gap, marginHorizontal: -space.edge },
});
