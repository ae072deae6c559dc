import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogLayer } from '../../kit/dialogs/DialogLayer';
import { Layer } from '../../look/layer/Layer';
import { Button } from '../../kit/buttons/Button';
import { TextBox } from '../../kit/form/items/TextBox';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { graphemesOf } from '../../services/values/graphemes';

interface ItemDialogProps {
  onClose: () => void;
  onAdd: (item: string) => void;
}

const LONGEST = 5;

/** Asks for a kind of money that is not among the usual ones. */
export function ItemDialog({ onClose, onAdd }: ItemDialogProps) {
  const [text, setText] = useState('');
  function confirm() {
    if (!text) {
      MessageTips.showTips('不可为空');
      return;
    }
    if (graphemesOf(text).length > LONGEST) {
      MessageTips.showTips(`最多${LONGEST}个字`);
      return;
    }
    onAdd(text);
    onClose();
  }
  return (
    <Layer onClose={onClose}>
      <DialogLayer shade={background.black_0_6} style={styles.room}>
        <View style={styles.card}>
          <Text style={styles.title}>输入类型</Text>
          <TextBox
            autoFocus
            maxLength={LONGEST}
            placeholder="请输入内容"
            value={text}
            onChangeText={setText}
            style={styles.input}
          />
          <View style={styles.buttons}>
            <Button title="取消" outlined style={styles.button} onPress={onClose} />
            <Button title="确定" style={styles.button} onPress={confirm} />
          </View>
        </View>
      </DialogLayer>
    </Layer>
  );
}

const { text: texts, space, radius, background, grey } = viewStyle;

const styles = StyleSheet.create({
  room: { alignItems: 'stretch' },
  card: {
    marginHorizontal: 37,
    padding: space.wide,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  title: { ...texts.page, fontWeight: '500', textAlign: 'center' },
  input: {
    height: viewStyle.height.bar,
    marginVertical: space.wide,
    paddingHorizontal: space.edge,
    borderRadius: radius.chip,
    fontSize: 14,
    color: viewStyle.font.color.c333,
    backgroundColor: grey.page,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-around', gap: space.edge },
  button: { width: 120, flexShrink: 1 },
});
