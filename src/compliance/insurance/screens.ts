import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { InsuranceAddHuman } from './InsuranceAddHuman';
import { InsuranceDeleteHuman } from './InsuranceDeleteHuman';
import { InsuranceHome } from './InsuranceHome';
import { InsuranceOrderDetailPage } from './InsuranceOrderDetailPage';
import { InsuranceReplaceHuman } from './InsuranceReplaceHuman';
import { InsuranceReplaceHumanOld } from './InsuranceReplaceHumanOld';
import { Payment } from './Payment';
import { ProtocolList } from './ProtocolList';
import { TextBrowsePage } from './TextBrowsePage';
import { TRouterNameEnum_Insurance as Route } from './routes';

export const RouterStackScreen_Insurance: RouterStackScreenItem[] = [
  {
    name: Route.InsuranceReplaceHumanOld,
    get component() {
      return InsuranceReplaceHumanOld;
    },
    options: { title: '换人' },
  },
  {
    name: Route.insurance,
    get component() {
      return InsuranceHome;
    },
    options: { title: '家政保险' },
  },
  {
    name: Route.InsuranceAddHuman,
    get component() {
      return InsuranceAddHuman;
    },
    options: { title: '加人' },
  },
  {
    name: Route.InsuranceDeleteHuman,
    get component() {
      return InsuranceDeleteHuman;
    },
    options: { title: '减人' },
  },
  {
    name: Route.InsuranceReplaceHuman,
    get component() {
      return InsuranceReplaceHuman;
    },
    options: { title: '换人' },
  },
  {
    name: Route.payment,
    get component() {
      return Payment;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.TextBrowsePage,
    get component() {
      return TextBrowsePage;
    },
    options: { title: '内容预览' },
  },
  {
    name: Route.protocolList,
    get component() {
      return ProtocolList;
    },
    options: { title: '保险条款' },
  },
  {
    name: Route.InsuranceOrderDetailPage,
    get component() {
      return InsuranceOrderDetailPage;
    },
    options: { title: '保险详情' },
  },
];
