import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { AdditionalInfo } from './AdditionalInfo';
import { CleanOrderDetail } from './CleanOrderDetail';
import { CollectMoney } from './CollectMoney';
import { orderRoutes as Route } from './routes';
import { SaleRemarked } from './SaleRemarked';
import { SelectSalesOwner } from './SelectSalesOwner';
import { ServiceReminder } from './ServiceReminder';

export const orderScreens: RouterStackScreenItem[] = [
  screen(Route.CleanOrderDetail, () => CleanOrderDetail, '订单详情', ['orderId']),
  screen(Route.AdditionalInfo, () => AdditionalInfo, '附加信息', ['orderInfo.id']),
  screen(Route.ServiceReminder, () => ServiceReminder, '编辑服务提醒', ['orderId']),
  screen(Route.SaleRemarked, () => SaleRemarked, '编辑售后备注', ['orderId']),
  screen(Route.SelectSalesOwner, () => SelectSalesOwner, '销售归属人', []),
  screen(Route.CollectMoney, () => CollectMoney, '收服务费', ['orderId']),
];
