import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { useFollowedState } from '../../kit/form/useFollowedState';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

interface ServiceTypeChipModalProps {
  visible: boolean;
  dataList: readonly string[];
  onSelected: (name: string) => void;
  cancel: () => void;
}

const GAP = 12;
const COLUMNS = 4;

/** Chooses one service. What was tapped last stays marked. */
export function ServiceTypeChipModal({
  visible,
  dataList,
  onSelected,
  cancel,
}: ServiceTypeChipModalProps) {
  const [marked, setMarked] = useFollowedState<string | undefined>(dataList, () => undefined);
  return (
    <SheetFrame
      visible={visible}
      shade={background.black_0_6}
      above={
        <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={cancel} />
      }
      onCancel={cancel}
    >
      <ScrollView style={styles.area} contentContainerStyle={styles.chips}>
        {!dataList.length && <Text style={text.hint}>暂无服务类型</Text>}
        {dataList.map((name, index) => (
          <ChoiceChip
            key={index}
            text={name}
            isChosen={name === marked}
            width={WIDTH}
            style={styles.chip}
            onPress={() => {
              setMarked(name);
              onSelected(name);
            }}
          />
        ))}
      </ScrollView>
    </SheetFrame>
  );
}

const { text, space, background, device } = viewStyle;
// A point to spare, or a rounded width pushes the fourth chip down.
const WIDTH = (device.width - 2 * space.edge - (COLUMNS - 1) * GAP - 1) / COLUMNS;

const styles = StyleSheet.create({
  area: { height: 204 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, padding: space.edge, paddingRight: 0 },
  chip: { height: 32 },
});
