import { StackActions } from '@react-navigation/native';
import { Platform } from 'react-native';
import { hostOperation } from '../../services/hostCall';
import { goBack, type Navigation } from '../../services/navigation';
import { getRoutes } from '../../services/navigationRef';
import type { ParamsOf } from '../../services/routeGroup';

/** Leaves every screen of the stack; on Android the whole micro app. */
export function leaveAll(navigation: Navigation): void {
  if (Platform.OS === 'android') hostOperation('micro', 'close')?.();
  else navigation.dispatch(StackActions.popToTop());
}

/** The wizard that has just entered this résumé; it must not be seen again. */
export const comesFromWizard = () => getRoutes().at(-2)?.name === 'AuntEdit';

/** Goes where the user came from. */
export function leaveResume(
  navigation: Navigation,
  { pageRequest, goPrePage }: Partial<ParamsOf<'AuntDetail'>>,
): void {
  const routes = getRoutes();
  if (pageRequest || goPrePage || routes.at(-2)?.name === 'Home') goBack(navigation);
  else if (routes.length <= 2) leaveAll(navigation);
  else if (comesFromWizard()) navigation.dispatch(StackActions.pop(2));
  else goBack(navigation);
}
