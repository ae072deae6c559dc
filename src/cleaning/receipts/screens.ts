import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_ReceiptPayment as Route } from './routes';

export const RouterStackScreen_ReceiptPayment: RouterStackScreenItem[] = [
  {
    name: Route.MoreCollectMoney,
    get component() {
      return PlaceholderScreen;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.ChooseAuntBySimple,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '选择家政员' },
  },
];
