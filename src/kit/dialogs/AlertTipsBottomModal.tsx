import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { DialogLayer } from './DialogLayer';
import { cancelAndOk, RoundedButtons } from './RoundedButtons';

interface AlertTipsBottomModalProps {
  contentView?: ReactNode;
  /** Also called by "确定", to hide the surrounding modal. */
  onCancel?: () => void;
  /** Called by every "确定", whatever the check says. */
  onOk?: () => void;
  /** Answers whether "确定" may close the panel. */
  onOkBeforeCheck?: () => boolean;
}

/** A panel with the caller's content at the foot of the caller's own transparent modal. New ones stand in an `EntrySheet`. */
export function AlertTipsBottomModal({
  contentView,
  onCancel,
  onOk,
  onOkBeforeCheck,
}: AlertTipsBottomModalProps) {
  function confirm() {
    if (!onOkBeforeCheck || onOkBeforeCheck()) onCancel?.();
    onOk?.();
  }

  return (
    <DialogLayer shade={viewStyle.background.black_0_6} style={styles.room}>
      <Pressable accessibilityLabel="关闭" style={styles.outside} onPress={onCancel} />
      <View style={styles.panel}>
        {contentView}
        <RoundedButtons style={styles.buttons} buttons={cancelAndOk(onCancel, confirm)} />
      </View>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  room: { alignItems: 'stretch' },
  outside: { flex: 1 },
  panel: {
    minHeight: 88,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: viewStyle.background.white,
  },
  buttons: { marginTop: 20, marginHorizontal: 16, marginBottom: 40 },
});
