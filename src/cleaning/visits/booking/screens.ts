import { type RouterStackScreenItem, screen } from '../../../services/navigation/routeGroup';
import { AppointmentRecord } from './AppointmentRecord';
import { CreateAppointment } from './CreateAppointment';
import { CustomerAddressSelect } from './CustomerAddressSelect';
import { TRouterNameEnum_Cleaning_Order as Route } from './routes';

export const RouterStackScreen_Cleaning_Order: RouterStackScreenItem[] = [
  screen(Route.AppointmentRecord, () => AppointmentRecord, '项目预约记录', ['orderId']),
  screen(Route.CreateAppointment, () => CreateAppointment, '创建预约', ['orderId']),
  screen(Route.CustomerAddressSelect, () => CustomerAddressSelect, '选择地址', ['customerId']),
];
