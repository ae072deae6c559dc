import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { Remind } from '../reminders/Remind';
import { MessageCenter } from './MessageCenter';
import { TRouterNameEnum_Message as Route } from './routes';

export const RouterStackScreen_Message: RouterStackScreenItem[] = [
  {
    name: Route.message,
    get component() {
      return MessageCenter;
    },
    options: { title: '消息列表' },
  },
  {
    name: Route.Remind,
    get component() {
      return Remind;
    },
    options: HIDDEN_HEADER,
  },
];
