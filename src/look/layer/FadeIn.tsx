import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';

/** Lets what lies above a screen come up softly. */
export function FadeIn({ style, ...props }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 150, useNativeDriver: true }).start();
  }, [opacity]);
  return <Animated.View {...props} style={[style, { opacity }]} />;
}
