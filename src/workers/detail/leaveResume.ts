import { StackActions } from '@react-navigation/native';
import { Platform } from 'react-native';
import { closeModule, goBack, type Navigation } from '../../services/navigation/navigation';
import { getRoutes } from '../../services/navigation/navigationRef';
import { ownRoutes } from '../../services/navigation/outside';
import type { ParamsOf } from '../../services/navigation/routeGroup';

/** Leaves every screen of the user's way; on Android the whole micro app. */
export function leaveAll(navigation: Navigation): void {
  const own = ownRoutes().length;
  // What he was doing when the host or a message led him here waits below.
  if (own < getRoutes().length) navigation.dispatch(StackActions.pop(own));
  else if (Platform.OS === 'android') closeModule();
  else navigation.dispatch(StackActions.popToTop());
}

/** Goes where the user came from. */
export function leaveResume(
  navigation: Navigation,
  { pageRequest, goPrePage }: Partial<ParamsOf<'AuntDetail'>>,
): void {
  const routes = getRoutes();
  const below = routes.at(-2)?.name;
  // A wizard holds what was typed.
  const isKept = below === 'Home' || below === 'AuntEdit';
  const isFirst = ownRoutes().length === 1;
  if (pageRequest || goPrePage || isKept || isFirst) goBack(navigation);
  else if (routes.length <= 2) leaveAll(navigation);
  else navigation.dispatch(StackActions.pop());
}
