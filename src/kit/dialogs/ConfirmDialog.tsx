import type { ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Pressable, Text } from '../../look/primitives';
import { KeyboardRoom } from '../KeyboardRoom';
import { Layer } from '../../look/layer/Layer';
import { Button } from '../buttons/Button';
import { viewStyle } from '../../look/viewStyle';

interface ConfirmDialogProps {
  visible?: boolean;
  msg?: string;
  /** Between the message and the buttons. */
  contentView?: ReactNode;
  onCancel?: () => void;
  onSubmit?: () => void;
  hideTitle?: boolean;
  isHideFloorBts?: boolean;
  /** Of the layer around the card. */
  containerWap?: StyleProp<ViewStyle>;
  onCancelText?: string;
  submitText?: string;
  /** The back key does nothing while it is open. */
  ignoresBackKey?: boolean;
}

/** A question with contents or a way out of its own, which its owner shows and hides. A plain one is asked by `confirm`. */
export function ConfirmDialog({
  visible = false,
  msg,
  contentView,
  onCancel,
  onSubmit,
  hideTitle = false,
  isHideFloorBts = false,
  containerWap,
  onCancelText = '取消',
  submitText = '确定',
  ignoresBackKey = false,
}: ConfirmDialogProps) {
  const { width } = useWindowDimensions();
  return (
    <Layer
      visible={visible}
      onClose={ignoresBackKey ? undefined : onCancel}
      shade={background.black_0_6}
      at="whole"
      ignoresTaps
    >
      <KeyboardRoom style={[styles.layer, containerWap]}>
        <Pressable
          accessibilityLabel="关闭"
          style={StyleSheet.absoluteFill}
          onPress={() => onCancel?.()}
        />
        <View style={[styles.card, { width: width * 0.8 }]}>
          <View style={styles.texts}>
            {!hideTitle && <Text style={styles.title}>提示</Text>}
            <Text style={styles.message}>{msg}</Text>
          </View>
          {contentView}
          {!isHideFloorBts && (
            <View style={styles.buttons}>
              <Button outlined title={onCancelText} style={styles.button} onPress={onCancel} />
              <Button title={submitText} style={styles.button} onPress={onSubmit} />
            </View>
          )}
        </View>
      </KeyboardRoom>
    </Layer>
  );
}

const { text, space, radius, background } = viewStyle;

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    // Whatever is no control closes it, as the shade does.
    pointerEvents: 'box-none',
    flexShrink: 1,
    padding: 24,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  // Where a small phone's keyboard leaves too little room, the buttons have it first.
  texts: { pointerEvents: 'none', flexShrink: 1, overflow: 'hidden' },
  title: { ...text.page, textAlign: 'center' },
  message: { ...text.body, marginVertical: 16 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    columnGap: space.gap,
    marginTop: space.gap,
  },
  button: { flexShrink: 1, width: 120 },
});
