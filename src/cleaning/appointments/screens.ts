/*
 * Lists the appointment screens with their route names and header titles, for a navigator to
 * register. Names come from the route enum, so a screen is found under the same value that callers
 * navigate to.
 */
import { type RouterStackScreenItem } from '../../services/routeGroup';
import { AppointmentRecord } from './AppointmentRecord';
import { CreateAppointment } from './CreateAppointment';
import { CustomerAddressSelect } from './CustomerAddressSelect';
import { TRouterNameEnum_Cleaning_Order as Route } from './routes';

export const RouterStackScreen_Cleaning_Order: RouterStackScreenItem[] = [
  {
    name: Route.AppointmentRecord,
    // A getter reads the imported screen when the navigator asks for it, not while this array is
    // built. That keeps the list usable if the modules import each other in a circle.
    get component() {
      return AppointmentRecord;
    },
    options: { title: '项目预约记录' },
  },
  {
    name: Route.CreateAppointment,
    get component() {
      return CreateAppointment;
    },
    options: { title: '创建预约' },
  },
  {
    name: Route.CustomerAddressSelect,
    get component() {
      return CustomerAddressSelect;
    },
    options: { title: '选择地址' },
  },
];
