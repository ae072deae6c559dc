import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Cleaning_ServiceItem as Route } from './routes';

export const RouterStackScreen_Cleaning_ServiceItem: RouterStackScreenItem[] = [
  {
    name: Route.AddServiceItem,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '新建服务项目' },
  },
  {
    name: Route.ChooseIcon,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '产品图标' },
  },
  {
    name: Route.ChooseService,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择项目' },
  },
  {
    name: Route.ViewService,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '查看服务项目' },
  },
];
