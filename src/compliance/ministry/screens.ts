import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_CommerceMinistry as Route } from './routes';

export const RouterStackScreen_CommerceMinistry: RouterStackScreenItem[] = [
  {
    name: Route.commerceMinistry,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '入驻商务部' },
  },
  {
    name: Route.RegisterBusiness,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '注册账号' },
  },
  {
    name: Route.BindBusiness,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '绑定账号' },
  },
  {
    name: Route.WatchBusinessAccount,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '商务部账号' },
  },
  {
    name: Route.ModifyBusiness,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '修改信息' },
  },
  {
    name: Route.CreateApp,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '创建应用' },
  },
  {
    name: Route.CreditResult,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '获取信用信息' },
  },
  {
    name: Route.BusinessResult,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '注册账号' },
  },
  {
    name: Route.ChangeBusinessAccount,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '更新商务部账号' },
  },
  {
    name: Route.CreateResult,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '创建应用' },
  },
  {
    name: Route.CommerceMinistryAuntList,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '家政员列表' },
  },
];
