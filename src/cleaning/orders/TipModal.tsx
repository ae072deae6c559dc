/*
 * Wraps a title and a line of content in a `MoneyDialog` with two buttons, cancelling first and
 * confirming second, and passes both callbacks on unchanged.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MoneyDialog } from '../pieces/MoneyDialog';

interface TipModalProps {
  visiable?: boolean;
  /**
   * Like the other texts it has a default, which is used only for undefined: an empty string is
   * shown as it is.
   */
  title?: string;
  content?: string;
  cancelBtn?: string;
  confirmBtn?: string;
  onClose?: () => void;
  onConfirm?: () => void;
}

/** Asks something in the middle of a money screen. Its owner hides it. */
export const TipModal = ({
  visiable,
  title = '提示',
  content = '',
  cancelBtn = '取消',
  confirmBtn = '确认',
  onClose,
  onConfirm,
}: TipModalProps) => (
  <MoneyDialog
    isShown={!!visiable}
    buttons={[cancelBtn, confirmBtn]}
    onClose={onClose}
    onConfirm={onConfirm}
  >
    <Text style={viewStyle.text.page}>{title}</Text>
    <Text style={styles.content}>{content}</Text>
  </MoneyDialog>
);

const styles = StyleSheet.create({
  content: { ...viewStyle.text.body, marginTop: viewStyle.space.gap },
});
