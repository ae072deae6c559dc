/*
 * Shows the bookkeeping form in a sheet at the foot of the window. `useReceiptForm` supplies the
 * title, the rows and the buttons, and this component only lays them out.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { FieldScroll } from '../../kit/FieldScroll';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { viewStyle } from '../../look/viewStyle';
import { ReceiptAddOperation } from './receiptOperations';
import { useReceiptForm, type ReceiptFormProps } from './useReceiptForm';

/** Books money of a customer or a worker, in a sheet that shows while an operation is given. */
export function ReceiptAddModal(props: ReceiptFormProps) {
  // Called while the sheet is closed as well, so the hook must cope with the operation `none`.
  const { title, rows, buttons } = useReceiptForm(props);
  return (
    <EntrySheet
      keepsTexts
      visible={props.operationType !== ReceiptAddOperation.none}
      onClose={props.onCancel}
    >
      <View style={styles.panel}>
        <Text style={styles.title}>{title}</Text>
        <FieldScroll style={styles.rows}>{rows}</FieldScroll>
        {buttons}
      </View>
    </EntrySheet>
  );
}

const { text, radius, space, background } = viewStyle;

/**
 * Panel and rows may both shrink, so in a low window the rows scroll while title and buttons keep
 * their place; `flexGrow: 0` keeps a short form from stretching.
 */
const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    paddingTop: space.edge,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  title: { ...text.title, textAlign: 'center' },
  rows: { flexGrow: 0, flexShrink: 1 },
});
