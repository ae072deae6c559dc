import type { StackCardStyleInterpolator, StackNavigationOptions } from '@react-navigation/stack';
import { Animated } from 'react-native';

const spring = {
  animation: 'spring',
  config: {
    stiffness: 1000,
    damping: 500,
    mass: 3,
    overshootClamping: true,
    restDisplacementThreshold: 10,
    restSpeedThreshold: 10,
  },
} as const;

const slide: StackCardStyleInterpolator = ({ current, next, inverted, layouts: { screen } }) => {
  const across = (progress: Animated.AnimatedInterpolation<number>, from: number, to: number) =>
    Animated.multiply(
      progress.interpolate({
        inputRange: [0, 1],
        outputRange: [from, to],
        extrapolate: 'clamp',
      }),
      inverted,
    );
  const arriving = across(current.progress, screen.width, 0);
  const leaving = next ? across(next.progress, 0, -screen.width) : 0;
  const fade = (to: number) =>
    current.progress.interpolate({ inputRange: [0, 1], outputRange: [0, to] });
  return {
    cardStyle: { transform: [{ translateX: arriving }, { translateX: leaving }] },
    overlayStyle: { opacity: fade(0.07), backgroundColor: 'transparent' },
    shadowStyle: { shadowOpacity: fade(0.3) },
  };
};

/** The stack's transition on Android. */
export const androidSlide: StackNavigationOptions = {
  gestureDirection: 'horizontal',
  transitionSpec: { open: spring, close: spring },
  cardStyleInterpolator: slide,
};
