import { ScrollView, StyleSheet } from 'react-native';
import { ChipsRow } from '../../kit/form/rows';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { viewStyle } from '../../look/viewStyle';
import type { RowOption } from '../../kit/form/rows/rowOption';
import type { Id } from '../../services/request/sent';

interface ChipSheetProps {
  visible: boolean;
  chips: RowOption<Id>[];
  value: Id;
  onChoose: (value: Id) => void;
  close: () => void;
}

/** One of some chips, chosen by a tap. */
export const ChipSheet = ({ visible, chips, value, onChoose, close }: ChipSheetProps) => (
  <SheetFrame isLight shade={viewStyle.background.black_0_6} visible={visible} onCancel={close}>
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.chips}>
      <ChipsRow hasTick={false} options={chips} value={value} onChange={onChoose} />
    </ScrollView>
  </SheetFrame>
);

const styles = StyleSheet.create({ chips: { maxHeight: 250, marginTop: viewStyle.space.line } });
