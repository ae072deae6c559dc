import { useState } from 'react';
import { KeyboardAvoidingView, Modal, Platform, StyleSheet, View } from 'react-native';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { Icon } from '../../kit/Icon';
import { Text, TextInput, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { MessageTips } from '../../services/MessageTips';

interface ItemChipsProps {
  value: string;
  onChange: (item: string) => void;
}

/** Four to a line, also on a narrow phone. */
const CHIP_WIDTH = Math.min(78, (viewStyle.device.width - 32 - 30) / 4);

/** What the money is for: one of the usual items, or one typed by the user. */
export function ItemChips({ value, onChange }: ItemChipsProps) {
  const [items, setItems] = useState(['中介费', '家政员工资', '小时工', '保险费']);
  const [isTyping, setTyping] = useState(false);
  return (
    <View style={styles.chips}>
      {items.map((item, index) => (
        <ChoiceChip
          key={index}
          text={item}
          isChosen={item === value}
          hasTick
          width={CHIP_WIDTH}
          style={styles.chip}
          onPress={() => onChange(item)}
        />
      ))}
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.chip, styles.add]}
        onPress={() => setTyping(true)}
      >
        <Icon iconCode={glyphs.plus} style={styles.plus} />
        <Text style={styles.addText}>添加</Text>
      </TouchableOpacity>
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
            <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onClose}>
              <Text style={styles.cancel}>取消</Text>
            </TouchableOpacity>
            <TouchableOpacity
              accessibilityRole="button"
              style={[styles.button, styles.filled]}
              onPress={confirm}
            >
              <Text style={styles.confirm}>确定</Text>
            </TouchableOpacity>
          </View>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    marginTop: 12,
    padding: 16,
    backgroundColor: '#FFFFFF',
  },
  chip: { height: 28, borderRadius: 4, paddingHorizontal: 0 },
  add: {
    width: CHIP_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5F5F5',
  },
  plus: { marginRight: 2, fontSize: 12, color: '#666' },
  addText: { fontSize: 12, color: '#666' },
  dim: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.6)' },
  card: { marginHorizontal: 37, padding: 20, borderRadius: 8, backgroundColor: '#FFFFFF' },
  title: { fontSize: 18, fontWeight: '500', textAlign: 'center', color: '#333333' },
  input: {
    height: 40,
    marginVertical: 20,
    paddingHorizontal: 12,
    borderRadius: 4,
    fontSize: 14,
    backgroundColor: '#F5F5F5',
    color: viewStyle.font.color.c333,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-around', gap: 10 },
  button: {
    width: 120,
    flexShrink: 1,
    height: 32,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#3271F6',
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: '#3271F6' },
  cancel: { fontSize: 14, color: '#3271F6' },
  confirm: { fontSize: 14, color: '#FFFFFF' },
});
