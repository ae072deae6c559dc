import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { ChooseAuntBySimple } from './ChooseAuntBySimple';
import { MoreCollectMoney } from './MoreCollectMoney';
import { TRouterNameEnum_ReceiptPayment as Route } from './routes';

export const RouterStackScreen_ReceiptPayment: RouterStackScreenItem[] = [
  {
    name: Route.MoreCollectMoney,
    get component() {
      return MoreCollectMoney;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.ChooseAuntBySimple,
    get component() {
      return ChooseAuntBySimple;
    },
    options: { title: '选择家政员' },
  },
];
