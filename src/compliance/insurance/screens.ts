import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_Insurance as Route } from './routes';

export const RouterStackScreen_Insurance: RouterStackScreenItem[] = [
  {
    name: Route.InsuranceReplaceHumanOld,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '换人' },
  },
  {
    name: Route.insurance,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '家政保险' },
  },
  {
    name: Route.InsuranceAddHuman,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '加人' },
  },
  {
    name: Route.InsuranceDeleteHuman,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '减人' },
  },
  {
    name: Route.InsuranceReplaceHuman,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '换人' },
  },
  {
    name: Route.payment,
    get component() {
      return PlaceholderScreen;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.TextBrowsePage,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '内容预览' },
  },
  {
    name: Route.protocolList,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '保险条款' },
  },
  {
    name: Route.InsuranceOrderDetailPage,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '保险详情' },
  },
];
