import { type RouterStackScreenItem } from '../../services/routeGroup';
import { AddLink } from './AddLink';
import { ChooseAddress } from './ChooseAddress';
import { ChooseProject } from './ChooseProject';
import { NewAddress } from './NewAddress';
import { ValetOrder } from './ValetOrder';
import { TRouterNameEnum_Cleaning_ClueOrder as Route } from './routes';

export const RouterStackScreen_Cleaning_ClueOrder: RouterStackScreenItem[] = [
  {
    name: Route.ValetOrder,
    get component() {
      return ValetOrder;
    },
    options: { title: '代客下单' },
  },
  {
    name: Route.AddLink,
    get component() {
      return AddLink;
    },
    options: { title: '代客下单' },
  },
  {
    name: Route.ChooseProject,
    get component() {
      return ChooseProject;
    },
    options: { title: '选择项目' },
  },
  {
    name: Route.ChooseAddress,
    get component() {
      return ChooseAddress;
    },
    options: { title: '选择地址' },
  },
  {
    name: Route.NewAddress,
    get component() {
      return NewAddress;
    },
    options: { title: '新建地址' },
  },
];
