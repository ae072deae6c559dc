import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useCountdown } from '../../kit/time/useCountdown';
import { dayjs } from '../../services/values/dates';
import { telTool } from '../../services/publicTool/telTool';
import { clockText } from './consultation';
import type { LawyerCall } from './records';

interface BoundCallProps {
  call: LawyerCall;
  onCancel: () => void;
}

const words = { missing: '未获取到手机号', failed: '无法拨号' };

/** A lawyer's number, and how long it works. */
export function BoundCall({ call, onCancel }: BoundCallProps) {
  const left = useCountdown(call.endTime ? dayjs(call.endTime).valueOf() : undefined);
  return (
    <View style={styles.panel}>
      <Text style={styles.clock}>{clockText(left)}</Text>
      <Text style={text.note}>请在倒计时结束前拨打，否则咨询将失效</Text>
      <View style={styles.buttons}>
        <Button
          outlined
          size="foot"
          title="取消咨询"
          color={colours.cancelCall}
          style={styles.button}
          onPress={onCancel}
        />
        <Button
          size="foot"
          title="拨打"
          glyph={glyphs.phone}
          style={[styles.button, styles.dial]}
          onPress={() => void telTool.call(call.privacyPhone, words)}
        />
      </View>
    </View>
  );
}

const { text, space, grey, colours } = viewStyle;

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    rowGap: space.gap,
    marginTop: space.edge,
    paddingTop: space.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
  },
  clock: { fontSize: 40, lineHeight: 48, fontWeight: 'bold', color: colours.countdown },
  buttons: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    columnGap: space.edge,
    marginTop: space.line,
  },
  button: { flex: 1 },
  dial: { backgroundColor: colours.call },
});
