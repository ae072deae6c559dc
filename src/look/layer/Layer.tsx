import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface LayerProps {
  /** A layer that is only drawn while it is open leaves this out. */
  visible?: boolean;
  /** Asked for by the back key, and by a tap beside the contents. Without it the layer's own buttons end it. */
  onClose?: () => void;
  /** The back key closes the layer, a tap beside its contents does not. */
  ignoresTaps?: boolean;
  /**
   * Colour that dims the screen below, on which the contents stand in the
   * middle. Without it they fill the layer, and bring their own.
   */
  shade?: string;
  slides?: boolean;
  /** Where the contents stand. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const stay = () => {};

/** Covers the whole screen, its header and the status bar included. */
export const Layer = ({
  visible,
  onClose,
  ignoresTaps = false,
  shade,
  slides = false,
  style,
  children,
}: LayerProps) => (
  <Modal
    transparent
    statusBarTranslucent
    animationType={slides ? 'slide' : shade ? 'fade' : 'none'}
    visible={visible}
    onRequestClose={onClose ?? stay}
  >
    {shade ? (
      <View style={[styles.layer, { backgroundColor: shade }, style]}>
        {onClose && !ignoresTaps && (
          <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={onClose} />
        )}
        {children}
      </View>
    ) : (
      children
    )}
  </Modal>
);

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
