import { Animated as WebAnimated } from 'react-native-web';

/** A browser has no native driver: with it a loop would turn once and stand. */
const inPage =
  <V, C extends object, R>(animate: (value: V, config: C) => R) =>
  (value: V, config: C): R =>
    animate(value, { ...config, useNativeDriver: false });

export const Animated = {
  ...WebAnimated,
  timing: inPage(WebAnimated.timing),
  spring: inPage(WebAnimated.spring),
  decay: inPage(WebAnimated.decay),
  event: inPage(WebAnimated.event as (mapping: unknown[], config: object) => unknown),
};
