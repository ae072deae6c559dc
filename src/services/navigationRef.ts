import {
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';

/** The reference of the one navigation container, for code that has no screen's handle. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The root stack's state, or nothing before the stack is drawn. */
export function getRootState(): NavigationState | undefined {
  return navigationRef.isReady() ? navigationRef.getRootState() : undefined;
}

export function getRoutes(): NavigationState['routes'] {
  return getRootState()?.routes ?? [];
}

/** Gives what answers later whether the screen that is in front now still is. */
export function watchFront(): () => boolean {
  const front = getRoutes().at(-1)?.key;
  return () => getRoutes().at(-1)?.key === front;
}
