import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Cleaning_ClueDetail as Route } from './routes';

export const RouterStackScreen_Cleaning_ClueDetail: RouterStackScreenItem[] = [
  {
    name: Route.ClientDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '客户详情' },
  },
  {
    name: Route.ClientBalance,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '余额' },
  },
  {
    name: Route.ClientMeal,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '套餐' },
  },
  {
    name: Route.ClientMealProject,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '套餐项目' },
  },
  {
    name: Route.ClientCoupon,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '优惠券' },
  },
  {
    name: Route.ClientBalanceRecharge,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '充值' },
  },
  {
    name: Route.ClientRemark,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '编辑商家备注' },
  },
];
