/*
 * Shows the reminder form in a transparent modal over a dimmed layer. The system's back request
 * and a press above the form both call `close`, which the form receives too; the sheet itself
 * hides only once the owner changes `visible`.
 */
import { KeyboardAvoidingView, Modal, Pressable, StyleSheet } from 'react-native';
import { viewStyle } from '../../kit/theme/viewStyle';
import { AddRemindForm, type AddRemindFormProps } from './AddRemindForm';

export interface AddRemindModalProps extends Pick<AddRemindFormProps, 'clueDetail' | 'callback'> {
  visible: boolean;
  close: () => void;
}

/** The reminder form in a sheet. Its owner hides it; each opening begins a new form. */
export function AddRemindModal({ visible, close, ...form }: AddRemindModalProps) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={visible}
      onRequestClose={close}
    >
      <KeyboardAvoidingView style={styles.layer} behavior="padding">
        <Pressable accessibilityLabel="关闭" style={styles.above} onPress={close} />
        <AddRemindForm {...form} close={close} requestPage="remind" />
      </KeyboardAvoidingView>
    </Modal>
  );
}

/**
 * The minimum height leaves a strip to press above even a tall form.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: viewStyle.background.black_0_6 },
  above: { flexGrow: 1, minHeight: 80 },
});
