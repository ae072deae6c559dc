import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Layer } from '../../../look/layer/Layer';
import { DialogLayer } from '../../../kit/dialogs/DialogLayer';
import { NotesRow } from '../../../kit/form/rows';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';

interface CancelOrderDialogProps {
  visible: boolean;
  reason: string;
  onChange: (reason: string) => void;
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks why the order is cancelled. */
export function CancelOrderDialog({
  visible,
  reason,
  onChange,
  onConfirm,
  onClose,
}: CancelOrderDialogProps) {
  const { width } = useWindowDimensions();
  return (
    <Layer keepsTexts visible={visible} onClose={onClose}>
      <DialogLayer shade={viewStyle.background.black_0_3}>
        <View style={[styles.box, { width: width - 56 }]}>
          <NotesRow
            label="取消原因"
            placeholder="请输入取消原因"
            required
            maxLength={200}
            value={reason}
            onChange={onChange}
          />
          <View style={styles.buttons}>
            <TouchableOpacity
              style={[styles.button, styles.confirm]}
              accessibilityRole="button"
              onPress={onConfirm}
            >
              <Text style={styles.confirmText}>确定取消</Text>
            </TouchableOpacity>
            <TouchableOpacity
              style={[styles.button, styles.keep]}
              accessibilityRole="button"
              onPress={onClose}
            >
              <Text style={styles.keepText}>再想想</Text>
            </TouchableOpacity>
          </View>
        </View>
      </DialogLayer>
    </Layer>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 5, overflow: 'hidden', backgroundColor: viewStyle.background.white },
  buttons: { flexDirection: 'row' },
  button: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  confirm: { backgroundColor: viewStyle.font.color.main },
  confirmText: { fontSize: 16, color: viewStyle.font.color.white },
  keep: { backgroundColor: viewStyle.background.F5F5F5 },
  keepText: { fontSize: 16, color: viewStyle.font.color.c666 },
});
