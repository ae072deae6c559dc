import { type RouterStackScreenItem, screen } from '../services/navigation/routeGroup';
import { CleaningHome } from './CleaningHome';
import { TRouterNameEnum_Cleaning as Route } from './routes';
import { SelectPayType } from './SelectPayType';

export const RouterStackScreen_Cleaning: RouterStackScreenItem[] = [
  screen(Route.CleaningHome, () => CleaningHome),
  screen(Route.SelectPayType, () => SelectPayType, '选择账户'),
];
