import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { ClientBalance } from './ClientBalance';
import { ClientBalanceRecharge } from './ClientBalanceRecharge';
import { ClientCoupon } from './ClientCoupon';
import { ClientDetail } from './ClientDetail';
import { ClientMeal } from './ClientMeal';
import { ClientMealProject } from './ClientMealProject';
import { ClientRemark } from './ClientRemark';
import { TRouterNameEnum_Cleaning_ClueDetail as Route } from './routes';

export const RouterStackScreen_Cleaning_ClueDetail: RouterStackScreenItem[] = [
  screen(Route.ClientDetail, () => ClientDetail, '客户详情', ['id']),
  screen(Route.ClientBalance, () => ClientBalance, '余额', ['id']),
  screen(Route.ClientMeal, () => ClientMeal, '套餐', ['id']),
  screen(Route.ClientMealProject, () => ClientMealProject, '套餐项目', ['id', 'orderNo']),
  screen(Route.ClientCoupon, () => ClientCoupon, '优惠券', ['id']),
  screen(Route.ClientBalanceRecharge, () => ClientBalanceRecharge, '充值', ['userId']),
  screen(Route.ClientRemark, () => ClientRemark, '编辑商家备注', ['id']),
];
