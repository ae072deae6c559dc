import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Pressable } from '../../../look/primitives';
import { bottomSafeHeight } from '../../../look/device';
import { viewStyle } from '../../../look/viewStyle';

interface BottomPanelProps {
  shadeColor?: string;
  /** A press on the shade; without it the shade only keeps presses from the screen. */
  onShadePress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A panel that rises at the bottom of a shaded screen. */
export function BottomPanel({ shadeColor, onShadePress, style, children }: BottomPanelProps) {
  const [lowered] = useState(() => new Animated.Value(300));
  useEffect(() => {
    Animated.timing(lowered, { toValue: 0, duration: 200, useNativeDriver: true }).start();
  }, [lowered]);
  return (
    <View style={StyleSheet.absoluteFill}>
      <Pressable
        accessibilityLabel="关闭"
        accessible={!!onShadePress}
        style={[StyleSheet.absoluteFill, { backgroundColor: shadeColor }]}
        onPress={onShadePress}
      />
      <Animated.View style={[styles.panel, style, { transform: [{ translateY: lowered }] }]}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingBottom: bottomSafeHeight,
    backgroundColor: viewStyle.background.white,
  },
});
