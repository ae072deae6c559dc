import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { AddLink } from './AddLink';
import { ChooseAddress } from './ChooseAddress';
import { ChooseProject } from './ChooseProject';
import { NewAddress } from './NewAddress';
import { ValetOrder } from './ValetOrder';
import { TRouterNameEnum_Cleaning_ClueOrder as Route } from './routes';

export const RouterStackScreen_Cleaning_ClueOrder: RouterStackScreenItem[] = [
  screen(Route.ValetOrder, () => ValetOrder, '代客下单', ['id', 'addressId', 'orderId']),
  screen(Route.AddLink, () => AddLink, '代客下单'),
  screen(Route.ChooseProject, () => ChooseProject, '选择项目'),
  screen(Route.ChooseAddress, () => ChooseAddress, '选择地址', ['customerId']),
  screen(Route.NewAddress, () => NewAddress, '新建地址', ['id', 'addressId']),
];
