import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Pressable } from '../../look/primitives';
import { Layer } from '../../look/layer/Layer';
import { viewStyle } from '../../look/viewStyle';
import { KeyboardRoom } from '../KeyboardRoom';
import { useAskToClose } from '../askToLose';
import { useBackKey } from '../useBackKey';

interface EntrySheetProps {
  visible: boolean;
  /** A tap above the panel, and the back key. */
  onClose: () => void;
  /** Lies within its screen, in place of a window of its own. */
  isInScreen?: boolean;
  /** The back key does nothing while it is open. */
  ignoresBackKey?: boolean;
  /** It holds what closing would lose: the back key and a tap above the panel ask first. */
  isBegun?: boolean;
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
  isBegun,
  shade = viewStyle.background.black_0_6,
  children,
}: EntrySheetProps) {
  const leave = useAskToClose(visible && !!isBegun, onClose);
  const back = ignoresBackKey ? undefined : leave;
  const layer = (
    <KeyboardRoom
      style={[styles.layer, { backgroundColor: shade }, isInScreen && StyleSheet.absoluteFill]}
    >
      <Pressable accessibilityLabel="关闭" style={styles.above} onPress={leave} />
      {isInScreen && <BackKey onPress={back ?? stay} />}
      {children}
    </KeyboardRoom>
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
