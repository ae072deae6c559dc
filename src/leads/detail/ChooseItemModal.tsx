import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

interface Item {
  text: string;
  value: string;
}

interface ChooseItemModalProps {
  visible: boolean;
  /** Between the list and the bottom of the screen. */
  offsetHeight: number;
  dataList: Item[];
  close: () => void;
  select: (item: Item) => void;
}

/** A short list that grows out of the button at the lower left. */
export function ChooseItemModal(props: ChooseItemModalProps) {
  const { visible, offsetHeight, dataList, close, select } = props;
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={visible}
      onRequestClose={close}
    >
      <Pressable
        accessibilityLabel="关闭"
        style={[styles.layer, { paddingBottom: offsetHeight }]}
        onPress={close}
      >
        <View style={styles.list}>
          {dataList.map((item) => (
            <TouchableOpacity
              key={item.value}
              accessibilityRole="menuitem"
              style={styles.item}
              onPress={() => {
                close();
                select(item);
              }}
            >
              <Text style={viewStyle.text.body}>{item.text}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </Pressable>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', alignItems: 'flex-start' },
  list: {
    backgroundColor: viewStyle.background.white,
    boxShadow: '0 0 8px rgba(0, 0, 0, 0.15)',
  },
  item: { width: 80, height: 45, alignItems: 'center', justifyContent: 'center' },
});
