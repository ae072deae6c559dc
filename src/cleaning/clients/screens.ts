import { type RouterStackScreenItem } from '../../services/routeGroup';
import { ClientBalance } from './ClientBalance';
import { ClientBalanceRecharge } from './ClientBalanceRecharge';
import { ClientCoupon } from './ClientCoupon';
import { ClientDetail } from './ClientDetail';
import { ClientMeal } from './ClientMeal';
import { ClientMealProject } from './ClientMealProject';
import { ClientRemark } from './ClientRemark';
import { TRouterNameEnum_Cleaning_ClueDetail as Route } from './routes';

export const RouterStackScreen_Cleaning_ClueDetail: RouterStackScreenItem[] = [
  {
    name: Route.ClientDetail,
    get component() {
      return ClientDetail;
    },
    options: { title: '客户详情' },
  },
  {
    name: Route.ClientBalance,
    get component() {
      return ClientBalance;
    },
    options: { title: '余额' },
  },
  {
    name: Route.ClientMeal,
    get component() {
      return ClientMeal;
    },
    options: { title: '套餐' },
  },
  {
    name: Route.ClientMealProject,
    get component() {
      return ClientMealProject;
    },
    options: { title: '套餐项目' },
  },
  {
    name: Route.ClientCoupon,
    get component() {
      return ClientCoupon;
    },
    options: { title: '优惠券' },
  },
  {
    name: Route.ClientBalanceRecharge,
    get component() {
      return ClientBalanceRecharge;
    },
    options: { title: '充值' },
  },
  {
    name: Route.ClientRemark,
    get component() {
      return ClientRemark;
    },
    options: { title: '编辑商家备注' },
  },
];
