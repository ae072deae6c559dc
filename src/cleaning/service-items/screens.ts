import { type RouterStackScreenItem } from '../../services/routeGroup';
import { AddServiceItem } from './AddServiceItem';
import { ChooseIcon } from './ChooseIcon';
import { ChooseService } from './ChooseService';
import { ViewService } from './ViewService';
import { TRouterNameEnum_Cleaning_ServiceItem as Route } from './routes';

export const RouterStackScreen_Cleaning_ServiceItem: RouterStackScreenItem[] = [
  {
    name: Route.AddServiceItem,
    get component() {
      return AddServiceItem;
    },
    options: { title: '新建服务项目' },
  },
  {
    name: Route.ChooseIcon,
    get component() {
      return ChooseIcon;
    },
    options: { title: '产品图标' },
  },
  {
    name: Route.ChooseService,
    get component() {
      return ChooseService;
    },
    options: { title: '选择项目' },
  },
  {
    name: Route.ViewService,
    get component() {
      return ViewService;
    },
    options: { title: '查看服务项目' },
  },
];
