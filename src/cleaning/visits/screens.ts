/*
 * Lists the screens of the visits for the navigator, followed by those of the orders, just as the
 * route table joins both. Each entry ties a route name to a component, a title and the parameter
 * paths that belong to it.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { orderScreens } from '../orders/screens';
import { EvaluateDetail } from './detail/EvaluateDetail';
import { WorkOrderDetail } from './detail/WorkOrderDetail';
import { WorkOrderReminder } from './detail/WorkOrderReminder';
import { AuntSelect } from './dispatch/AuntSelect';
import { SetupCommission } from './dispatch/SetupCommission';
import { TRouterNameEnum_Cleaning_WorkOrder as Route } from './routes';

/**
 * A path may reach into an object, as serverOrder.id does.
 */
export const RouterStackScreen_Cleaning_WorkOrder: RouterStackScreenItem[] = [
  screen(Route.WorkOrderDetail, () => WorkOrderDetail, '派工单详情', ['serverOrderId']),
  screen(Route.AuntSelect, () => AuntSelect, '选择人员', ['serverOrderId', 'type']),
  screen(Route.SetupCommission, () => SetupCommission, '设置提成', ['serverOrderId', 'type']),
  screen(Route.EvaluateDetail, () => EvaluateDetail, '评价详情', ['serverOrder.id']),
  screen(Route.WorkOrderReminder, () => WorkOrderReminder, '编辑服务提醒', ['orderId']),
  ...orderScreens,
];
