import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_CleaningDistribution as Route } from './routes';

export const RouterStackScreen_CleaningDistribution: RouterStackScreenItem[] = [
  {
    name: Route.CleaningDistribution,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '保洁分销' },
  },
];
