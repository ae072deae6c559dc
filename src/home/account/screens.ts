import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_SystemAccount as Route } from './routes';

export const RouterStackScreen_SystemAccount: RouterStackScreenItem[] = [
  {
    name: Route.Login,
    get component() {
      return PlaceholderScreen;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.BindMobile,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '绑定手机号' },
  },
  {
    name: Route.Register,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '注册' },
  },
  {
    name: Route.Qualifications,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '公司注册' },
  },
  {
    name: Route.RegisterResult,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '公司注册' },
  },
  {
    name: Route.ForgetPassword,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '找回密码' },
  },
];
