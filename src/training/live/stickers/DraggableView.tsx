import { useMemo, useState, type ReactNode } from 'react';
import { PanResponder, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface DraggableViewProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Points by which the finger of a tap may move. */
const TAP = 5;

/** Follows the finger, and stays where it was left. */
export function DraggableView({ style, children }: DraggableViewProps) {
  const [place, setPlace] = useState({ x: 0, y: 0, dx: 0, dy: 0 });
  const responder = useMemo(() => {
    const rest = () => setPlace(({ x, y, dx, dy }) => ({ x: x + dx, y: y + dy, dx: 0, dy: 0 }));
    return PanResponder.create({
      // A tap belongs to what lies in it.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > TAP,
      onPanResponderMove: (_, { dx, dy }) => setPlace((held) => ({ ...held, dx, dy })),
      onPanResponderRelease: rest,
      onPanResponderTerminate: rest,
    });
  }, []);
  const { x, y, dx, dy } = place;
  return (
    <View
      {...responder.panHandlers}
      style={[styles.view, style, { transform: [{ translateX: x + dx }, { translateY: y + dy }] }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ view: { position: 'absolute', userSelect: 'none' } });
