import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { ExtractingMoneyAccount } from './ExtractingMoneyAccount';
import { ExtractingMoneyAccountConfig } from './ExtractingMoneyAccountConfig';
import { ExtractingMoneyAccountConfigSave } from './ExtractingMoneyAccountConfigSave';
import { TRouterNameEnum_Account as Route } from './routes';
import { Withdrawal } from './Withdrawal';

export const RouterStackScreen_Account: RouterStackScreenItem[] = [
  {
    name: Route.ExtractingMoneyAccount,
    get component() {
      return ExtractingMoneyAccount;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.Withdrawal,
    get component() {
      return Withdrawal;
    },
    options: { title: '提现' },
  },
  {
    name: Route.ExtractingMoneyAccountConfig,
    get component() {
      return ExtractingMoneyAccountConfig;
    },
    options: { title: '提现到支付宝' },
  },
  {
    name: Route.ExtractingMoneyAccountConfigSave,
    get component() {
      return ExtractingMoneyAccountConfigSave;
    },
    options: { title: '绑定支付宝' },
  },
];
