import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Cleaning_Order as Route } from './routes';

export const RouterStackScreen_Cleaning_Order: RouterStackScreenItem[] = [
  {
    name: Route.AppointmentRecord,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '项目预约记录' },
  },
  {
    name: Route.CreateAppointment,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '创建预约' },
  },
  {
    name: Route.CustomerAddressSelect,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择地址' },
  },
];
