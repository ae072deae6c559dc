import { type RouterStackScreenItem, screen } from '../../services/routeGroup';
import { AdditionalInfo } from '../orders/AdditionalInfo';
import { AuntSelect } from './dispatch/AuntSelect';
import { CleanOrderDetail } from '../orders/CleanOrderDetail';
import { CollectMoney } from '../orders/CollectMoney';
import { EvaluateDetail } from './detail/EvaluateDetail';
import { SaleRemarked } from '../orders/SaleRemarked';
import { SelectSalesOwner } from '../orders/SelectSalesOwner';
import { ServiceReminder } from '../orders/ServiceReminder';
import { SetupCommission } from './dispatch/SetupCommission';
import { WorkOrderDetail } from './detail/WorkOrderDetail';
import { WorkOrderReminder } from './detail/WorkOrderReminder';
import { TRouterNameEnum_Cleaning_WorkOrder as Route } from './routes';

export const RouterStackScreen_Cleaning_WorkOrder: RouterStackScreenItem[] = [
  screen(Route.WorkOrderDetail, () => WorkOrderDetail, '派工单详情'),
  screen(Route.AuntSelect, () => AuntSelect, '选择人员'),
  screen(Route.SetupCommission, () => SetupCommission, '设置提成'),
  screen(Route.AdditionalInfo, () => AdditionalInfo, '附加信息'),
  screen(Route.CleanOrderDetail, () => CleanOrderDetail, '订单详情'),
  screen(Route.ServiceReminder, () => ServiceReminder, '编辑服务提醒'),
  screen(Route.SaleRemarked, () => SaleRemarked, '编辑售后备注'),
  screen(Route.SelectSalesOwner, () => SelectSalesOwner, '销售归属人'),
  screen(Route.CollectMoney, () => CollectMoney, '收服务费'),
  screen(Route.EvaluateDetail, () => EvaluateDetail, '评价详情'),
  screen(Route.WorkOrderReminder, () => WorkOrderReminder, '编辑服务提醒'),
];
