import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { DialogLayer } from '../../kit/dialogs/DialogLayer';
import { overlaySlot } from '../../look/layer/overlaySlot';

interface NextSteps {
  onBalance: () => void;
  onContract: () => void;
}

const slot = overlaySlot();

/** Tells that the contracts are paid, and offers what usually follows. */
export function showPaidDialog({ onBalance, onContract }: NextSteps): void {
  const closing = (step: () => void) => () => {
    slot.hide();
    step();
  };
  slot.show(
    <DialogLayer shade={viewStyle.background.black_0_8}>
      <View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={styles.close}
          onPress={slot.hide}
        >
          <Icon iconCode={glyphs.closeRing} style={styles.closeGlyph} />
        </TouchableOpacity>
        <View style={styles.card}>
          <Icon iconCode={glyphs.tickedCircle} style={styles.mark} />
          <Text style={styles.title}>支付成功</Text>
          <View style={styles.buttons}>
            <Button
              size="foot"
              outlined
              title="查看余额"
              style={styles.button}
              onPress={closing(onBalance)}
            />
            <Button
              size="foot"
              title="添加合同"
              style={styles.button}
              onPress={closing(onContract)}
            />
          </View>
        </View>
      </View>
    </DialogLayer>,
    slot.hide,
  );
}

const { text, space, radius, background, font } = viewStyle;

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', padding: space.gap },
  closeGlyph: { fontSize: 24, color: font.color.white },
  card: {
    alignItems: 'center',
    width: 300,
    paddingTop: space.wide,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  mark: { fontSize: 64, color: font.color.main },
  title: { ...text.page, marginTop: space.edge },
  buttons: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    columnGap: space.edge,
    marginTop: space.wide,
  },
  button: { flex: 1 },
});
