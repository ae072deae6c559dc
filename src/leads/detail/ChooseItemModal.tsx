import { StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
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
    <Layer visible={visible} onClose={close} shade="transparent" at="foot">
      <View style={[styles.list, { marginBottom: offsetHeight }]}>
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
    </Layer>
  );
}

const styles = StyleSheet.create({
  list: {
    alignSelf: 'flex-start',
    backgroundColor: viewStyle.background.white,
    boxShadow: '0 0 8px rgba(0, 0, 0, 0.15)',
  },
  item: { width: 80, height: 45, alignItems: 'center', justifyContent: 'center' },
});
