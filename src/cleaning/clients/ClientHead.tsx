/*
 * Draws the client's picture, name and phone on a card, with a recharge button and three figures
 * that open the balance, the packages and the coupons. It loads nothing itself: the parent passes
 * whatever part of the record it has, and each missing figure is shown as '--'. Navigation relies
 * on the separate clientId, so the buttons work on the right client even while the record is still
 * empty.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeBand } from '../pieces/ThemeBand';
import { Card } from '../../kit/Card';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { BlueBtns } from '../pieces/SmallButtons';
import type { CleaningClient } from './records';
import { SEX_LIST, textOf } from './states';

interface ClientHeadProps {
  clientId: Id;
  /**
   * Partial, because the parent passes {} until its load has brought a client; every field read
   * from it needs a fallback or must bear being undefined.
   */
  client: Partial<CleaningClient>;
  navigation: Navigation;
}

/** Who the client is, and what he or she has left to use. */
export function ClientHead({ clientId, client, navigation }: ClientHeadProps) {
  const { name, sex, phone, headImgUrl, balance, packageNum, couponNum } = client;
  // Returns a handler instead of navigating at once, so it can be called while the columns are
  // built. The three routes are listed because they take the same { id } parameter.
  const open = (route: 'ClientBalance' | 'ClientMeal' | 'ClientCoupon') => () =>
    pageTool.navigate(navigation, route, { id: clientId });
  // Zero and unknown must look different: a packageNum of 0 is shown as 0, while null or undefined
  // gives '--'. The captions also serve as React keys below, so they have to stay distinct.
  const columns = [
    {
      figure: balance == null ? '--' : yuanOf(balance),
      caption: '余额',
      onPress: open('ClientBalance'),
    },
    { figure: packageNum ?? '--', caption: '套餐', onPress: open('ClientMeal') },
    { figure: couponNum ?? '--', caption: '优惠券', onPress: open('ClientCoupon') },
  ];
  return (
    <View style={styles.block}>
      <ThemeBand />
      <Card>
        <View style={styles.head}>
          <Image
            source={{ uri: headImgUrl || viewStyle.defaultHeader.defaultCustomer }}
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={viewStyle.text.title}>
              {`客户 ${name ?? ''} ${textOf(SEX_LIST, sex)}`.trimEnd()}
            </Text>
            <Text style={viewStyle.text.body}>{phone}</Text>
          </View>
          <BlueBtns
            onPress={() =>
              pageTool.navigate(navigation, 'ClientBalanceRecharge', { userId: clientId })
            }
          />
        </View>
        <View style={styles.columns}>
          {columns.map(({ figure, caption, onPress }) => (
            <TouchableOpacity
              key={caption}
              accessibilityRole="button"
              style={styles.column}
              onPress={onPress}
            >
              <Text numberOfLines={1} adjustsFontSizeToFit style={viewStyle.text.figure}>
                {figure}
              </Text>
              <Text style={viewStyle.text.note}>{caption}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </Card>
    </View>
  );
}

const { space } = viewStyle;
/**
 * Side of the square picture; half of it, 24, is the corner radius that makes it a circle.
 */
const PICTURE = 48;

const styles = StyleSheet.create({
  block: { paddingBottom: space.gap },
  head: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  texts: { flex: 1, marginHorizontal: space.edge },
  columns: { flexDirection: 'row', marginTop: space.edge },
  column: { flex: 1, alignItems: 'center' },
});
