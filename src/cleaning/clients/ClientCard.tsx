/*
 * Draws one client of a list: picture, name, phone and address, then three cells for balance,
 * packages and coupons, then the buttons to call or to order. Nearly every press navigates with
 * the client's id; only the call button goes to telTool instead. The card has no state and is
 * memoised, so it redraws only when its props change.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { shownValue } from '../../kit/ValueRow';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { telTool } from '../../services/publicTool/telTool';
import { _getAddr } from '../pieces/addressText';
import { BlueBtns, WhiteBtns } from '../pieces/SmallButtons';
import type { CleaningClient } from './records';

/**
 * Both props are compared by reference. A client changed in place would leave the old card on
 * screen, so an update must come as a new object, and navigation should stay the same object
 * between renders to gain anything from the memo.
 */
interface ClientCardProps {
  client: CleaningClient;
  navigation: Navigation;
}

/** A client with what he or she has left to use. */
export const ClientCard = memo(function ClientCard({ client, navigation }: ClientCardProps) {
  // The address is a nested record and may be absent, which _getAddr turns into an empty line.
  const { id, name, phone, headImgUrl, address, balance, packageNum, couponNum } = client;
  // Returns a handler for the route with the id already bound, so that open('ClientMeal') can be
  // called during render without navigating.
  const open = (route: 'ClientDetail' | 'ClientBalance' | 'ClientMeal' | 'ClientCoupon') => () =>
    pageTool.navigate(navigation, route, { id });
  // The count and order of these cells are fixed, which is why the index is good enough as their
  // key below.
  const cells = [
    { text: `余额：${yuanOf(balance)}`, onPress: open('ClientBalance') },
    { text: `套餐：${shownValue(packageNum)}`, onPress: open('ClientMeal') },
    { text: `优惠券：${shownValue(couponNum)}`, onPress: open('ClientCoupon') },
  ];

  // The whole card leads to the details, while the cells and buttons inside have press handlers of
  // their own. The picture falls back with || rather than ??, so an empty address text also gets
  // the default portrait, not just a missing one.
  return (
    <Card hasButtons onPress={open('ClientDetail')}>
      <View style={styles.head}>
        <Image
          source={{ uri: headImgUrl || viewStyle.defaultHeader.defaultCustomer }}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={viewStyle.text.title}>
            {`客户 ${name ?? ''}`}
          </Text>
          <Text style={viewStyle.text.body}>{phone}</Text>
          <Text numberOfLines={2} style={viewStyle.text.note}>
            {_getAddr(address)}
          </Text>
        </View>
      </View>
      <View style={styles.cells}>
        {cells.map(({ text: cell, onPress }, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="button"
            style={[styles.cell, index > 0 && styles.divided]}
            onPress={onPress}
          >
            <Text numberOfLines={1} adjustsFontSizeToFit style={viewStyle.text.body}>
              {cell}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      <Line />
      <View style={styles.buttons}>
        <WhiteBtns btnText="联系客户" onPress={() => void telTool.call(phone)} />
        <BlueBtns
          btnText="代客下单"
          onPress={() => pageTool.navigate(navigation, 'ValetOrder', { id })}
        />
      </View>
    </Card>
  );
});

const { space, grey } = viewStyle;
/**
 * Width, height and radius all derive from this: 48 wide with a radius of 24 gives a circle.
 */
const PICTURE = 48;

/**
 * The divider is a left border given to cells with an index above 0, so three cells get two lines
 * and none at the outer edge.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row' },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  texts: { flex: 1, marginLeft: space.edge },
  cells: { flexDirection: 'row', marginVertical: space.gap },
  cell: { flex: 1, alignItems: 'center', paddingVertical: space.line },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: grey.line },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    columnGap: space.edge,
    marginTop: space.gap,
  },
});
