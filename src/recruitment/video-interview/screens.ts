import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_VideoInterview as Route } from './routes';

export const RouterStackScreen_VideoInterview: RouterStackScreenItem[] = [
  {
    name: Route.VideoInterview,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '远程面试' },
  },
  {
    name: Route.VideoInterviewRecordInfo,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '面试详细信息' },
  },
];
