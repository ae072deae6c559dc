import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Line } from '../../kit/Line';
import { Text } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { viewStyle } from '../../look/viewStyle';

interface SmsSendConfirmModalProps {
  content: { type: string; msg: string; personTips: string };
  visible: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** What will go out, and to whom, before it does. */
export const SmsSendConfirmModal = ({
  content: { type, msg, personTips },
  visible,
  onConfirm,
  onCancel,
}: SmsSendConfirmModalProps) => (
  <EntrySheet
    visible={visible}
    onClose={onCancel}
    ignoresBackKey
    shade={viewStyle.background.black_0_75}
  >
    <View style={styles.sheet}>
      <Text style={text.body}>{`发送范围: ${type}`}</Text>
      <Text style={text.body}>{`收件人:${personTips}`}</Text>
      <ScrollView style={styles.msg}>
        <Text style={text.body}>{`短信内容:${msg}`}</Text>
      </ScrollView>
      <Line />
      <Text style={text.title}>{`确认给 ${personTips} 发送 ${type}类型的信息？`}</Text>
      <View style={styles.buttons}>
        <Button outlined size="foot" title="取消" style={styles.button} onPress={onCancel} />
        <Button size="foot" title="确定" style={styles.button} onPress={onConfirm} />
      </View>
    </View>
  </EntrySheet>
);

const { text, space, radius, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  sheet: {
    minHeight: 248,
    padding: space.edge,
    paddingBottom: space.edge + bottomSafeHeight,
    rowGap: space.gap,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  // The buttons stay on the screen below a long text.
  msg: { flexGrow: 0, maxHeight: 160 },
  buttons: { flexDirection: 'row', columnGap: space.edge, marginTop: 'auto' },
  button: { flex: 1 },
});
