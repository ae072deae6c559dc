import {
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { frontOwn, pageInFront, stackOf, watchInstances } from '../../look/layer/instances';

/**
 * The reference of the navigation container that the user has before him, for
 * code that has no screen's handle. Several instances of the module may overlap.
 */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

function followFront() {
  const container = frontOwn()?.container ?? null;
  if (navigationRef.current !== container) navigationRef.current = container;
}
watchInstances(followFront);

/** The root stack's state, or nothing before the stack is drawn. */
export const getRootState = (): NavigationState | undefined => stackOf();

export function getRoutes(): NavigationState['routes'] {
  return getRootState()?.routes ?? [];
}

/** Gives what answers later whether the screen that is in front now still is. */
export function watchFront(): () => boolean {
  const front = pageInFront();
  return () => pageInFront() === front;
}
