import { type RouterStackScreenItem } from '../../services/routeGroup';
import { CleaningDistribution } from './CleaningDistribution';
import { TRouterNameEnum_CleaningDistribution as Route } from './routes';

export const RouterStackScreen_CleaningDistribution: RouterStackScreenItem[] = [
  {
    name: Route.CleaningDistribution,
    get component() {
      return CleaningDistribution;
    },
    options: { title: '保洁分销' },
  },
];
