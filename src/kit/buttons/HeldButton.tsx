import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface HeldButtonProps {
  label: string;
  onPress: () => void;
  /** The finger has left, wherever it is by then. */
  onRelease: (isSlidUp: boolean) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Points that tell a slide upwards from an unsteady finger. */
const SLIDE = 80;

/** Held while the user speaks. A touchable would end the press as soon as the finger leaves it. */
export function HeldButton({ label, onPress, onRelease, style, children }: HeldButtonProps) {
  const from = useRef(0);
  return (
    <View
      accessible
      accessibilityRole="button"
      accessibilityLabel={label}
      style={[styles.button, style]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        from.current = nativeEvent.pageY;
        onPress();
        // Else Android's scroll view takes a finger that slides a little, without asking.
        return true;
      }}
      onResponderRelease={({ nativeEvent }) => onRelease(from.current - nativeEvent.pageY > SLIDE)}
      onResponderTerminate={() => onRelease(false)}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', userSelect: 'none' },
});
