import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FadeIn } from '../../look/layer/FadeIn';
import { KeyboardRoom } from '../KeyboardRoom';

interface DialogLayerProps {
  /** Colour that dims what lies below. */
  shade: string;
  /** Where the card stands: in the middle, unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fills its parent, takes its touches, and keeps a dialog's card clear of the keyboard. */
export function DialogLayer({ shade, style, children }: DialogLayerProps) {
  return (
    <FadeIn style={[StyleSheet.absoluteFill, { backgroundColor: shade }]}>
      <KeyboardRoom style={[styles.room, style]}>{children}</KeyboardRoom>
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
