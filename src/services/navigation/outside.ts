import { StackActions } from '@react-navigation/native';
import { watchInstances } from '../../look/layer/instances';
import { isAnother } from './isAnother';
import { isSignedOut } from './loginAgain';
import type { Navigation } from './navigation';
import { getRoutes, navigationRef } from './navigationRef';
import { refetchAll } from '../request/changes';
import { beforeLosing } from './unsaved';

/** Runs the step at once, or as soon as there is a stack. */
function whenDrawn(step: () => void): void {
  if (navigationRef.isReady()) return step();
  const stop = watchInstances(() => {
    if (!navigationRef.isReady()) return;
    stop();
    step();
  });
}

/** Keys of the screens that wait below what it has opened, until the user is back on them. */
const waiting = new Set<string>();
watchInstances(() => waiting.delete(getRoutes().at(-1)?.key ?? ''));

/**
 * The screens that the user's own way may bring back. What he was doing when a
 * page came from outside waits below that one, and is no part of his way from there.
 */
export function ownRoutes(): ReturnType<typeof getRoutes> {
  const routes = getRoutes();
  return routes.slice(routes.findLastIndex(({ key }) => waiting.has(key)) + 1);
}

function openAbove(name: string, params: object = {}): void {
  // A message may be meant for the former user, who has to sign in before he sees anything.
  if (isSignedOut()) return;
  const routes = getRoutes();
  const front = routes.at(-1);
  // There is one home screen: what lies above it is closed, as by the user's own way there.
  const home = name === 'Home' && routes.find((route) => route.name === name);
  if (home) {
    const bringBack = () => navigationRef.navigate(name, params, { pop: true });
    if (front === home) bringBack();
    else beforeLosing(bringBack, undefined, home.key);
  } else if (front?.name !== name || isAnother(name, front.params, params)) {
    navigationRef.dispatch(StackActions.push(name, params));
    if (front) waiting.add(front.key);
  } else {
    // Something has happened to what is shown already.
    refetchAll();
  }
}

/**
 * The handle of whoever is no screen: a push message, the host, a deep link. What
 * it opens stands above what the user has before him, and closes nothing.
 */
export const outside: Pick<Navigation, 'navigate'> = {
  navigate: (name, params) => whenDrawn(() => openAbove(name, params)),
};
