import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { ChooseAuntBySimple } from './ChooseAuntBySimple';
import { MoreCollectMoney } from './MoreCollectMoney';
import { TRouterNameEnum_ReceiptPayment as Route } from './routes';

export const RouterStackScreen_ReceiptPayment: RouterStackScreenItem[] = [
  screen(Route.MoreCollectMoney, () => MoreCollectMoney, undefined, ['objId']),
  screen(Route.ChooseAuntBySimple, () => ChooseAuntBySimple, '选择家政员'),
];
