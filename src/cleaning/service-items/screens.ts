import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { AddServiceItem } from './AddServiceItem';
import { ChooseIcon } from './ChooseIcon';
import { ChooseService } from './ChooseService';
import { ViewService } from './ViewService';
import { TRouterNameEnum_Cleaning_ServiceItem as Route } from './routes';

export const RouterStackScreen_Cleaning_ServiceItem: RouterStackScreenItem[] = [
  screen(Route.AddServiceItem, () => AddServiceItem, '新建服务项目', ['id']),
  screen(Route.ChooseIcon, () => ChooseIcon, '产品图标'),
  screen(Route.ChooseService, () => ChooseService, '选择项目', ['excludeProductId']),
  screen(Route.ViewService, () => ViewService, '查看服务项目'),
];
