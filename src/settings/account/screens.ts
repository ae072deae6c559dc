import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Account as Route } from './routes';

export const RouterStackScreen_Account: RouterStackScreenItem[] = [
  {
    name: Route.ExtractingMoneyAccount,
    get component() {
      return PlaceholderScreen;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.Withdrawal,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '提现' },
  },
  {
    name: Route.ExtractingMoneyAccountConfig,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '提现到支付宝' },
  },
  {
    name: Route.ExtractingMoneyAccountConfigSave,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '绑定支付宝' },
  },
];
