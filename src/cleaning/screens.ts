import { HIDDEN_HEADER, type RouterStackScreenItem } from '../services/routeGroup';
import { CleaningHome } from './CleaningHome';
import { TRouterNameEnum_Cleaning as Route } from './routes';
import { SelectPayType } from './SelectPayType';

export const RouterStackScreen_Cleaning: RouterStackScreenItem[] = [
  {
    name: Route.CleaningHome,
    get component() {
      return CleaningHome;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.SelectPayType,
    get component() {
      return SelectPayType;
    },
    options: { title: '选择账户' },
  },
];
