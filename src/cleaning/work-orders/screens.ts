import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Cleaning_WorkOrder as Route } from './routes';

export const RouterStackScreen_Cleaning_WorkOrder: RouterStackScreenItem[] = [
  {
    name: Route.WorkOrderDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '派工单详情' },
  },
  {
    name: Route.AuntSelect,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择人员' },
  },
  {
    name: Route.SetupCommission,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '设置提成' },
  },
  {
    name: Route.AdditionalInfo,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '附加信息' },
  },
  {
    name: Route.CleanOrderDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '订单详情' },
  },
  {
    name: Route.ServiceReminder,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '编辑服务提醒' },
  },
  {
    name: Route.SaleRemarked,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '编辑售后备注' },
  },
  {
    name: Route.SelectSalesOwner,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '销售归属人' },
  },
  {
    name: Route.CollectMoney,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '收服务费' },
  },
  {
    name: Route.EvaluateDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '评价详情' },
  },
  {
    name: Route.WorkOrderReminder,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '编辑服务提醒' },
  },
];
