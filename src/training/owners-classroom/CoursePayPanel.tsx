import { StyleSheet, View } from 'react-native';
import { settings } from '../../config/settings';
import { ShareBottomModal } from '../../kit/sheets/ShareBottomModal';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import type { PayRoad } from '../../services/payment/purchase';
import { salePriceOf } from '../coursePrice';
import type { CourseRecord } from '../records';

interface CoursePayPanelProps {
  visible: boolean;
  classInfo?: CourseRecord;
  /** What the company has left, in fen. */
  balance: number;
  onPay: (road: PayRoad) => void;
  onClose: () => void;
}

const pictures = `${settings.hosts.image}/queloresource/appimage/pay_mode`;

/** What a course costs, and the ways to pay it. */
export function CoursePayPanel({
  visible,
  classInfo,
  balance,
  onPay,
  onClose,
}: CoursePayPanelProps) {
  const roads: { title: string; uri: string; iconWidth: number; shareType: PayRoad }[] = [
    {
      title: `余额支付\n可用余额${balance ? yuanOf(balance, 2) : 0}元`,
      uri: `${pictures}_balance.png`,
      iconWidth: 24,
      shareType: 'balance',
    },
    { title: '微信支付', uri: `${pictures}_wechat.png`, iconWidth: 24, shareType: 'wechat' },
  ];
  return (
    <ShareBottomModal
      visible={visible}
      showCancelBtn={false}
      btnDataList={roads}
      onShare={(road) => onPay(road as PayRoad)}
      onCancel={onClose}
      contentView={
        <View style={styles.band}>
          <Text style={styles.price}>¥ {yuanOf(classInfo && salePriceOf(classInfo))}</Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="关闭支付"
            style={styles.close}
            onPress={onClose}
          >
            <Icon iconCode={glyphs.close} style={styles.cross} />
          </TouchableOpacity>
        </View>
      }
    />
  );
}

const { text, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 72,
    backgroundColor: background.F2F2F2,
  },
  price: { ...text.sum, color: font.color.orange },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: height.bar,
    height: height.bar,
  },
  cross: { fontSize: 16, color: font.color.c999 },
});
