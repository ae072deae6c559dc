import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_LegalAdvice as Route } from './routes';

export const RouterStackScreen_LegalAdvice: RouterStackScreenItem[] = [
  {
    name: Route.LegalAdvice,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '法律咨询' },
  },
  {
    name: Route.LegalAdviceRecordList,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '购买记录' },
  },
];
