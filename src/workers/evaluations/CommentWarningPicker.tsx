import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { WhyEmpty } from '../../kit/Loaded';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { queryWarnings } from '../api';

export interface CommentWarning {
  name: string;
  checked: boolean;
}

interface CommentWarningPickerProps {
  visible: boolean;
  selectedList: CommentWarning[];
  /** Told at every tap: the choice takes effect while the sheet is open. */
  onSelected: (chosen: CommentWarning[]) => void;
  onOk: () => void;
  cancel: () => void;
}

const stay = () => {};
const COLUMNS = 4;
const GAP = 10;
const chipWidth = (viewStyle.device.width - 32 - GAP * (COLUMNS - 1)) / COLUMNS;

/** The sheet with the warnings that a note may carry. */
export function CommentWarningPicker({
  visible,
  selectedList,
  onSelected,
  onOk,
  cancel,
}: CommentWarningPickerProps) {
  const names = useLoad(queryWarnings);
  const warnings = (names.value ?? []).map((name) => ({
    name,
    checked: selectedList.some((held) => held.name === name),
  }));

  const turn = (name: string) =>
    onSelected(
      warnings
        .map((warning) => (warning.name === name ? { name, checked: !warning.checked } : warning))
        .filter(({ checked }) => checked),
    );

  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={stay}>
      <TouchableOpacity activeOpacity={1} style={styles.shade} onPress={cancel} />
      <View style={styles.panel}>
        <View style={styles.head}>
          <Text style={styles.title}>警示信息</Text>
          <TouchableOpacity accessibilityRole="button" style={styles.ok} onPress={onOk}>
            <Text style={styles.okText}>确定</Text>
          </TouchableOpacity>
        </View>
        <ScrollView style={styles.list} contentContainerStyle={styles.chips}>
          {!names.value?.length && <WhyEmpty from={names} />}
          {warnings.map(({ name, checked }) => (
            <ChoiceChip
              key={name}
              text={name}
              isChosen={checked}
              width={chipWidth}
              onPress={() => turn(name)}
            />
          ))}
        </ScrollView>
        <TouchableOpacity accessibilityRole="button" style={styles.cancel} onPress={cancel}>
          <Text style={styles.cancelText}>取消</Text>
        </TouchableOpacity>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  shade: { flex: 1, backgroundColor: viewStyle.background.black_0_6 },
  panel: { paddingBottom: viewStyle.bottomSafeHeight, backgroundColor: '#FFFFFF' },
  head: { height: 50, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: '500', color: '#333333' },
  ok: {
    position: 'absolute',
    right: 0,
    height: 50,
    paddingHorizontal: 16,
    justifyContent: 'center',
  },
  okText: { fontSize: 15, color: viewStyle.font.color.main },
  list: { flexGrow: 0, maxHeight: viewStyle.device.height / 2 },
  chips: {
    minHeight: 88,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GAP,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  cancel: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 8,
    borderTopColor: '#F5F5F5',
  },
  cancelText: { fontSize: 16, color: '#333333' },
});
