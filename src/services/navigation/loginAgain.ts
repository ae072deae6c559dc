import { CommonActions, StackActions } from '@react-navigation/native';
import { isSame } from '../values/isSame';
import { navigateReset, type Navigation } from './navigation';
import { getRootState, getRoutes, navigationRef } from './navigationRef';
import { refetchAll } from '../request/changes';
import { me } from '../login/session';

/** The login page that stands above what its user had before him. */
let above: { page: string; userId: unknown } | undefined;

/** Whether somebody has to sign in first: the login page is on the stack as long as that. */
export const isSignedOut = (): boolean => getRoutes().some(({ name }) => name === 'Login');

/**
 * Asks the user of an ended login to sign in again. What he was doing waits below,
 * with all that he has typed.
 */
export function askForLogin(): void {
  if (isSignedOut()) return;
  navigationRef.dispatch(StackActions.push('Login'));
  above = { page: getRoutes().at(-1)!.key, userId: me().id };
}

/** Leads whoever has signed in back to what he was doing; anybody else, and a fresh start, to `Home`. */
export function enterAfterLogin(navigation: Navigation): void {
  const state = getRootState();
  const at = state?.routes.findIndex(({ key }) => key === above?.page) ?? -1;
  const isBack = at > 0 && isSame(above?.userId as string, me().id);
  above = undefined;
  if (!state || !isBack) {
    navigateReset(navigation, 'Home');
    return;
  }
  const routes = state.routes.slice(0, at);
  navigationRef.dispatch(CommonActions.reset({ ...state, routes, index: at - 1 }));
  refetchAll();
}
