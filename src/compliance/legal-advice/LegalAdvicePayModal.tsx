/*
 * Shows what a number of consultations costs and lets the user confirm or cancel. The type changes
 * just the question, while the sum and both buttons stay the same. Nothing is ordered here and no
 * state is kept: the decision goes to the owner through onPay and onCancel.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Text } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { viewStyle } from '../../look/viewStyle';
import { sumOf } from './consultation';

interface LegalAdvicePayModalProps {
  /** "charge" when none is left. */
  type?: 'pay' | 'charge';
  /**
   * Consultations in this purchase. With the defaults, 4 at 200 yuan, sumOf gives 800 and the
   * sheet reads "¥800 / 4次".
   */
  count?: number;
  /** Yuan of one consultation. */
  price?: number;
  visible: boolean;
  onPay: () => void;
  /**
   * Runs for the cancel button and for the sheet's own onClose alike, so it must cope with both.
   */
  onCancel: () => void;
}

/** Asks before consultations are bought. */
export const LegalAdvicePayModal = ({
  type = 'pay',
  count = 4,
  price = 200,
  visible,
  onPay,
  onCancel,
}: LegalAdvicePayModalProps) => (
  <EntrySheet ignoresBackKey visible={visible} onClose={onCancel}>
    <View style={styles.panel}>
      <Text style={styles.title}>
        {type === 'pay' ? '确认购买法律咨询服务吗？' : '没有可用次数，请先充值'}
      </Text>
      <Text style={styles.sum}>
        ¥{sumOf(price, count)} / {count}次
      </Text>
      <View style={styles.buttons}>
        <Button outlined size="foot" title="取消" style={styles.button} onPress={onCancel} />
        <Button size="foot" title="确定" style={styles.button} onPress={onPay} />
      </View>
    </View>
  </EntrySheet>
);

const { text, space, radius, font, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  panel: {
    padding: space.wide,
    paddingBottom: space.wide + bottomSafeHeight,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  title: { ...text.title, textAlign: 'center' },
  sum: { ...text.figure, marginVertical: space.edge, textAlign: 'center', color: font.color.main },
  buttons: { flexDirection: 'row', columnGap: space.edge },
  button: { flex: 1 },
});
