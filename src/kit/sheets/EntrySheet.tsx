import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { viewStyle } from '../../look/viewStyle';
import { useBackKey } from '../useBackKey';

interface EntrySheetProps {
  visible: boolean;
  /** A tap above the panel, and the back key. */
  onClose: () => void;
  /** Lies within its screen, in place of a window of its own. */
  isInScreen?: boolean;
  /** The back key does nothing while it is open. */
  ignoresBackKey?: boolean;
  /** A tap above the panel does nothing, so that no typed text is lost by it. */
  ignoresTapAbove?: boolean;
  /** Colour of what lies above the panel. */
  shade?: string;
  /** The panel, which stays above the keyboard. */
  children: ReactNode;
}

const stay = () => {};

/** Lays a panel for entering something over the bottom of the shaded screen. */
export function EntrySheet({
  visible,
  onClose,
  isInScreen,
  ignoresBackKey,
  ignoresTapAbove,
  shade = viewStyle.background.black_0_6,
  children,
}: EntrySheetProps) {
  const back = ignoresBackKey ? undefined : onClose;
  const layer = (
    <KeyboardAvoidingView
      style={[styles.layer, { backgroundColor: shade }, isInScreen && StyleSheet.absoluteFill]}
      behavior="padding"
    >
      {ignoresTapAbove ? (
        <View style={styles.above} />
      ) : (
        <Pressable accessibilityLabel="关闭" style={styles.above} onPress={onClose} />
      )}
      {isInScreen && <BackKey onPress={back ?? stay} />}
      {children}
    </KeyboardAvoidingView>
  );
  if (isInScreen) return visible && layer;
  return (
    <Layer visible={visible} onClose={back} animation="fade">
      {layer}
    </Layer>
  );
}

/** Takes the back key while it is drawn, as a window of its own would. */
function BackKey({ onPress }: { onPress: () => void }) {
  useBackKey(useNavigation(), onPress);
  return null;
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  above: { flexGrow: 1, minHeight: 80 },
});
