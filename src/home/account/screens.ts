import { HIDDEN_HEADER, type RouterStackScreenItem } from '../../services/routeGroup';
import { BindMobile } from './BindMobile';
import { ForgetPassword } from './ForgetPassword';
import { Login } from './login/Login';
import { Qualifications } from './sign-up/Qualifications';
import { Register } from './sign-up/Register';
import { RegisterResult } from './sign-up/RegisterResult';
import { TRouterNameEnum_SystemAccount as Route } from './routes';

export const RouterStackScreen_SystemAccount: RouterStackScreenItem[] = [
  {
    name: Route.Login,
    get component() {
      return Login;
    },
    options: HIDDEN_HEADER,
  },
  {
    name: Route.BindMobile,
    get component() {
      return BindMobile;
    },
    options: { title: '绑定手机号' },
  },
  {
    name: Route.Register,
    get component() {
      return Register;
    },
    options: { title: '注册' },
  },
  {
    name: Route.Qualifications,
    get component() {
      return Qualifications;
    },
    options: { title: '公司注册' },
  },
  {
    name: Route.RegisterResult,
    get component() {
      return RegisterResult;
    },
    options: { title: '公司注册' },
  },
  {
    name: Route.ForgetPassword,
    get component() {
      return ForgetPassword;
    },
    options: { title: '找回密码' },
  },
];
