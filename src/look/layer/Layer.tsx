import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { dropSecondTap } from './keepTouches';
import { changeOpening, frontOpening, useOpening } from './openings';
import { useInFront } from './useInFront';

interface LayerProps {
  /** A layer that is only drawn while it is open leaves this out. */
  visible?: boolean;
  /** Asked for by the back key, and by a tap on the shade. Without it the layer's own buttons end it. */
  onClose?: () => void;
  /** A tap on the shade does nothing. */
  ignoresTaps?: boolean;
  /** Dims the screen below. Without it the contents fill the layer and bring their own shade. */
  shade?: string;
  /** Where the contents stand on the shade; "whole" lets them fill it. */
  at?: 'middle' | 'foot' | 'whole';
  /**
   * By default one with a `shade` fades. One that is followed by a window of the
   * host goes at once: an iPhone opens none over a layer that is still leaving.
   */
  animation?: 'none' | 'fade' | 'slide';
  children: ReactNode;
}

const stay = () => {};

/**
 * Covers the whole screen, with its header and the status bar. One that opens
 * late, or whose screen opens another, waits until its screen is back in front.
 */
export const Layer = ({
  visible = true,
  onClose,
  ignoresTaps = false,
  shade,
  at = 'middle',
  animation = shade ? 'fade' : 'none',
  children,
}: LayerProps) => {
  const isOpen = useInFront() && visible;
  const opening = useOpening() ?? frontOpening();
  const close = useRef(onClose);
  useLayoutEffect(() => {
    close.current = onClose;
  });
  useLayoutEffect(() => {
    if (!isOpen || !opening) return;
    const own = () => close.current?.();
    changeOpening(opening, { layers: [...opening.layers, own] });
    return () => {
      changeOpening(opening, { layers: opening.layers.filter((other) => other !== own) });
      if (!opening.layers.length) dropSecondTap();
    };
  }, [isOpen, opening]);
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType={animation}
      visible={isOpen}
      onRequestClose={onClose ?? stay}
    >
      {shade ? (
        <View style={[styles.layer, styles[at], { backgroundColor: shade }]}>
          {onClose && !ignoresTaps && (
            <Pressable
              accessibilityLabel="关闭"
              style={StyleSheet.absoluteFill}
              onPress={onClose}
            />
          )}
          {children}
        </View>
      ) : (
        children
      )}
    </Modal>
  );
};

const styles = StyleSheet.create({
  layer: { flex: 1 },
  middle: { alignItems: 'center', justifyContent: 'center' },
  foot: { justifyContent: 'flex-end' },
  whole: {},
});
