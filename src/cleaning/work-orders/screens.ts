import { type RouterStackScreenItem } from '../../services/routeGroup';
import { AdditionalInfo } from '../orders/AdditionalInfo';
import { AuntSelect } from './AuntSelect';
import { CleanOrderDetail } from '../orders/CleanOrderDetail';
import { CollectMoney } from '../orders/CollectMoney';
import { EvaluateDetail } from './EvaluateDetail';
import { SaleRemarked } from '../orders/SaleRemarked';
import { SelectSalesOwner } from '../orders/SelectSalesOwner';
import { ServiceReminder } from '../orders/ServiceReminder';
import { SetupCommission } from './SetupCommission';
import { WorkOrderDetail } from './WorkOrderDetail';
import { WorkOrderReminder } from './WorkOrderReminder';
import { TRouterNameEnum_Cleaning_WorkOrder as Route } from './routes';

export const RouterStackScreen_Cleaning_WorkOrder: RouterStackScreenItem[] = [
  {
    name: Route.WorkOrderDetail,
    get component() {
      return WorkOrderDetail;
    },
    options: { title: '派工单详情' },
  },
  {
    name: Route.AuntSelect,
    get component() {
      return AuntSelect;
    },
    options: { title: '选择人员' },
  },
  {
    name: Route.SetupCommission,
    get component() {
      return SetupCommission;
    },
    options: { title: '设置提成' },
  },
  {
    name: Route.AdditionalInfo,
    get component() {
      return AdditionalInfo;
    },
    options: { title: '附加信息' },
  },
  {
    name: Route.CleanOrderDetail,
    get component() {
      return CleanOrderDetail;
    },
    options: { title: '订单详情' },
  },
  {
    name: Route.ServiceReminder,
    get component() {
      return ServiceReminder;
    },
    options: { title: '编辑服务提醒' },
  },
  {
    name: Route.SaleRemarked,
    get component() {
      return SaleRemarked;
    },
    options: { title: '编辑售后备注' },
  },
  {
    name: Route.SelectSalesOwner,
    get component() {
      return SelectSalesOwner;
    },
    options: { title: '销售归属人' },
  },
  {
    name: Route.CollectMoney,
    get component() {
      return CollectMoney;
    },
    options: { title: '收服务费' },
  },
  {
    name: Route.EvaluateDetail,
    get component() {
      return EvaluateDetail;
    },
    options: { title: '评价详情' },
  },
  {
    name: Route.WorkOrderReminder,
    get component() {
      return WorkOrderReminder;
    },
    options: { title: '编辑服务提醒' },
  },
];
