/*
 * Ties the account route names to their components and titles, as the list of screens that the
 * navigation takes from here.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { ExtractingMoneyAccount } from './ExtractingMoneyAccount';
import { ExtractingMoneyAccountConfig } from './ExtractingMoneyAccountConfig';
import { ExtractingMoneyAccountConfigSave } from './ExtractingMoneyAccountConfigSave';
import { TRouterNameEnum_Account as Route } from './routes';
import { Withdrawal } from './Withdrawal';

/**
 * The ledger has no title here and is the only one to name a parameter. Components are wrapped in
 * functions, which leaves it to screen when to read them.
 */
export const RouterStackScreen_Account: RouterStackScreenItem[] = [
  screen(Route.ExtractingMoneyAccount, () => ExtractingMoneyAccount, undefined, ['messageType']),
  screen(Route.Withdrawal, () => Withdrawal, '提现'),
  screen(Route.ExtractingMoneyAccountConfig, () => ExtractingMoneyAccountConfig, '提现到支付宝'),
  screen(
    Route.ExtractingMoneyAccountConfigSave,
    () => ExtractingMoneyAccountConfigSave,
    '绑定支付宝',
  ),
];
