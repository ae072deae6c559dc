import type { NavigationState } from '@react-navigation/native';
import { Failure } from '../failure';

interface Handle {
  isReady?(): boolean;
  getState?(): NavigationState | undefined;
  getParent?(): Handle | undefined;
}

/** The stacks around a screen, the outermost last. A handle that tells none is taken for one of this module. */
function stacksAround(handle: Handle): NavigationState[] {
  const state = handle.isReady?.() === false ? undefined : handle.getState?.();
  if (!state) return [];
  const parent = handle.getParent?.();
  return [state, ...(parent ? stacksAround(parent) : [])];
}

/** The root stack of a screen that belongs to another module of the host. */
export function otherStack(navigation: object): NavigationState | undefined {
  const root = stacksAround(navigation).at(-1);
  return root?.routeNames.includes('androidPreLoadInitPage') ? undefined : root;
}

/** Why a screen can't be opened there: a stack of another module has its own ones only. */
export function lackOf(navigation: object, routeName: string): Failure | undefined {
  if (!otherStack(navigation)) return undefined;
  if (stacksAround(navigation).some(({ routeNames }) => routeNames.includes(routeName)))
    return undefined;
  if (__DEV__) console.warn(`This stack has no screen “${routeName}”`);
  return new Failure('此处无法打开该页面');
}

/** Refuses what would need a screen that is not there. */
export function needScreen(navigation: object, routeName: string): void {
  const lack = lackOf(navigation, routeName);
  if (lack) throw lack;
}
