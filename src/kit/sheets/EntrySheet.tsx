import { NavigationContext } from '@react-navigation/native';
import { useContext, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Pressable } from '../../look/primitives';
import { Layer } from '../../look/layer/Layer';
import { TypedContext } from '../../look/layer/typed';
import { viewStyle } from '../../look/viewStyle';
import { KeyboardRoom } from '../KeyboardRoom';
import { useAskToClose } from '../leaving/useAskToClose';
import { useBackKey } from '../leaving/useBackKey';

interface EntrySheetProps {
  visible: boolean;
  /** A tap above the panel, and the back key. */
  onClose: () => void;
  /** Lies within its screen, in place of a window of its own. */
  isInScreen?: boolean;
  /** The back key does nothing while it is open. */
  ignoresBackKey?: boolean;
  /**
   * What was typed is there again at the next opening. Otherwise the back key and a tap above the
   * panel ask first.
   */
  keepsTexts?: boolean;
  /** It holds more that closing would lose, such as a choice. */
  isBegun?: boolean;
  /** What it holds is stored by now. */
  isSaved?: boolean;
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
  keepsTexts,
  isBegun,
  isSaved,
  shade = viewStyle.background.black_0_6,
  children,
}: EntrySheetProps) {
  const isOpen = visible && !isSaved;
  const { typed, leave: ask } = useAskToClose(onClose, isBegun, isOpen, keepsTexts);
  const leave = keepsTexts ? onClose : ask;
  const back = ignoresBackKey ? undefined : leave;
  const layer = (
    <KeyboardRoom
      hasFoot
      style={[styles.layer, { backgroundColor: shade }, isInScreen && StyleSheet.absoluteFill]}
    >
      <Pressable accessibilityLabel="关闭" style={styles.above} onPress={leave} />
      {isInScreen && <BackKey onPress={back ?? stay} />}
      <TypedContext value={typed}>{children}</TypedContext>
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
  useBackKey(useContext(NavigationContext), onPress);
  return null;
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  above: { flexGrow: 1, minHeight: 80 },
});
