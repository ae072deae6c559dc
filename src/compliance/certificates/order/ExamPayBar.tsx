import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { usePurchase } from '../../../kit/sending/usePurchase';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { ShareBottomModal } from '../../../kit/sheets/ShareBottomModal';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { settings } from '../../../config/settings';
import { confirm } from '../../../services/feedback/confirm';
import { replaceScreen, type Navigation } from '../../../services/navigation/navigation';
import { PayRoad } from '../../../services/payment/purchase';
import type { ExamOrderRecord } from '../records';
import { feeText } from './feeText';
import { queryBalance } from '../../../services/payment/balance';

interface ExamPayBarProps {
  orderDetail: ExamOrderRecord;
  navigation: Navigation;
  callback?: () => void;
}

const pictures = `${settings.hosts.objectStore}/queloresource/appimage/pay_mode`;

/** Pays an order, and then asks where its certificates go. */
export function ExamPayBar({ orderDetail, navigation, callback }: ExamPayBarProps) {
  const { id: orderId, payCash } = orderDetail;
  const balance = useLoad(queryBalance, [], { quiet: true }).value;
  const [isHidden, setHidden] = useState(false);
  const [isChoosing, setChoosing] = useState(false);

  const pay = usePurchase(navigation, () =>
    replaceScreen(navigation, 'ExamineOrderPostAddress', { orderId, callback }),
  );
  const ask = () =>
    confirm('支付报名费前，请确认已经培训过学员，并且已经通过线上或线下的考试。', '确定', () =>
      setChoosing(true),
    );

  const roads: { title: string; uri: string; iconWidth: number; shareType: PayRoad }[] = [
    { title: '微信支付', uri: `${pictures}_wechat.png`, iconWidth: 24, shareType: 'wechat' },
    {
      title: `余额支付\n¥${balance === undefined ? '--' : feeText(balance)}`,
      uri: `${pictures}_balance.png`,
      iconWidth: 24,
      shareType: 'balance',
    },
  ];
  return (
    <View style={styles.bar}>
      <View style={styles.total}>
        <Text style={text.body}>合计：</Text>
        <Text style={styles.sum}>{isHidden ? '****' : feeText(payCash)}</Text>
        <Text style={text.body}>元</Text>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isHidden ? '显示金额' : '隐藏金额'}
        style={styles.eye}
        onPress={() => setHidden(!isHidden)}
      >
        <Icon iconCode={isHidden ? glyphs.closedEye : glyphs.eye} style={styles.glyph} />
      </TouchableOpacity>
      <Button size="foot" title="去支付" style={styles.pay} onPress={ask} />
      <ShareBottomModal
        visible={isChoosing}
        btnDataList={roads}
        cancelBtnText="取消支付"
        onCancel={() => setChoosing(false)}
        onShare={(road) => {
          setChoosing(false);
          pay(
            {
              isUnique: true,
              what: ['exam order', orderId],
              sum: payCash ?? undefined,
              order: orderId,
            },
            road as PayRoad,
          );
        }}
        shareWap={styles.sheet}
        shareUlWap={styles.roads}
      />
    </View>
  );
}

const { text, space, font, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.edge,
    paddingBottom: bottomSafeHeight || space.edge,
    backgroundColor: background.white,
  },
  // As wide when the sum is hidden, so that the buttons keep their places.
  total: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  sum: { ...text.title, marginRight: space.line, color: font.color.orange },
  eye: { alignItems: 'center', justifyContent: 'center', width: 44, height: 40 },
  glyph: { fontSize: 18, color: font.color.c999 },
  pay: { flex: 1 },
  sheet: { minHeight: 192 },
  roads: { paddingBottom: 12 },
});
