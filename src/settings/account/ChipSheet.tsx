import { ScrollView, StyleSheet } from 'react-native';
import { SelectBoxFormLine } from '../../kit/form/items/SelectBoxFormLine';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { viewStyle } from '../../look/viewStyle';
import type { Id } from '../../services/request/sent';

interface ChipSheetProps<Chip> {
  visible: boolean;
  chips: Chip[];
  value: Id;
  onChoose: (chip: Chip) => void;
  close: () => void;
}

/** One of some chips, chosen by a tap. */
export const ChipSheet = <Chip extends { text: string; value: Id }>({
  visible,
  chips,
  value,
  onChoose,
  close,
}: ChipSheetProps<Chip>) => (
  <SheetFrame isLight shade={viewStyle.background.black_0_6} visible={visible} onCancel={close}>
    <ScrollView style={styles.chips}>
      <SelectBoxFormLine
        dataSource={chips}
        value={value}
        needCheckIcon={false}
        onSelect={onChoose}
        viewStyle={styles.line}
      />
    </ScrollView>
  </SheetFrame>
);

const styles = StyleSheet.create({
  chips: { maxHeight: 250 },
  line: { marginTop: viewStyle.space.line, backgroundColor: 'transparent' },
});
