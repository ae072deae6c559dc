/*
 * Registers the distribution screen with its route name and title, handing the component over
 * through a function.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { CleaningDistribution } from './CleaningDistribution';
import { TRouterNameEnum_CleaningDistribution as Route } from './routes';

export const RouterStackScreen_CleaningDistribution: RouterStackScreenItem[] = [
  screen(Route.CleaningDistribution, () => CleaningDistribution, '保洁分销'),
];
