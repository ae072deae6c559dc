import { useState } from 'react';
import { KeyboardAvoidingView, Modal, Platform, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { Grid } from '../../kit/Grid';
import { Text, TextInput } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { MessageTips } from '../../services/MessageTips';

interface ItemChipsProps {
  value: string;
  onChange: (item: string) => void;
}

const CHIP_WIDTH = 78;

/** What the money is for: one of the usual items, or one typed by the user. */
export function ItemChips({ value, onChange }: ItemChipsProps) {
  const [items, setItems] = useState(['中介费', '家政员工资', '小时工', '保险费']);
  const [isTyping, setTyping] = useState(false);
  return (
    <View style={styles.chips}>
      <Grid columns={4}>
        {items.map((item, index) => (
          <ChoiceChip
            key={index}
            text={item}
            isChosen={item === value}
            hasTick
            width={CHIP_WIDTH}
            style={styles.chip}
            textStyle={item === value && styles.chosen}
            tickStyle={styles.tick}
            onPress={() => onChange(item)}
          />
        ))}
        <ChoiceChip
          text="添加"
          glyph={glyphs.plus}
          width={CHIP_WIDTH}
          style={styles.chip}
          onPress={() => setTyping(true)}
        />
      </Grid>
      {isTyping && (
        <TypeDialog
          onClose={() => setTyping(false)}
          onAdd={(item) => setItems((held) => [...held, item])}
        />
      )}
    </View>
  );
}

function TypeDialog({ onClose, onAdd }: { onClose: () => void; onAdd: (item: string) => void }) {
  const [text, setText] = useState('');
  function confirm() {
    if (!text) {
      MessageTips.showTips('不可为空');
      return;
    }
    onAdd(text);
    onClose();
  }
  return (
    <Modal transparent visible animationType="fade" onRequestClose={onClose}>
      <KeyboardAvoidingView
        style={styles.dim}
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
      >
        <View style={styles.card}>
          <Text style={styles.title}>输入类型</Text>
          <TextInput
            autoFocus
            maxLength={5}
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
      </KeyboardAvoidingView>
    </Modal>
  );
}

const { text: texts, space, radius, background, grey } = viewStyle;

const styles = StyleSheet.create({
  chips: { marginTop: space.block, padding: space.edge, backgroundColor: background.white },
  // Narrower on a phone without room for four.
  chip: { maxWidth: '100%', height: 28, paddingHorizontal: 0 },
  chosen: { fontWeight: '500' },
  // Small enough to leave five characters free.
  tick: { width: 12, height: 12 },
  dim: { flex: 1, justifyContent: 'center', backgroundColor: background.black_0_6 },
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
