/*
 * Pairs each message route with its screen, given as a function that returns the component, in one
 * list for the navigation.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { Remind } from './reminders/Remind';
import { MessageCenter } from './MessageCenter';
import { TRouterNameEnum_Message as Route } from './routes';

export const RouterStackScreen_Message: RouterStackScreenItem[] = [
  screen(Route.message, () => MessageCenter, '消息列表'),
  screen(Route.Remind, () => Remind),
];
