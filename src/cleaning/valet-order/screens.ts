import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Cleaning_ClueOrder as Route } from './routes';

export const RouterStackScreen_Cleaning_ClueOrder: RouterStackScreenItem[] = [
  {
    name: Route.ValetOrder,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '代客下单' },
  },
  {
    name: Route.AddLink,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '代客下单' },
  },
  {
    name: Route.ChooseProject,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择项目' },
  },
  {
    name: Route.ChooseAddress,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择地址' },
  },
  {
    name: Route.NewAddress,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '新建地址' },
  },
];
