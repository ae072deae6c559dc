import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_CommerceMinistry as Route } from './routes';
import { BindBusiness } from './account/BindBusiness';
import { ChangeBusinessAccount } from './account/ChangeBusinessAccount';
import { ModifyBusiness } from './account/ModifyBusiness';
import { RegisterBusiness } from './account/RegisterBusiness';
import { WatchBusinessAccount } from './account/WatchBusinessAccount';
import { CommerceMinistry } from './home/CommerceMinistry';
import { BusinessResult } from './tasks/BusinessResult';
import { CreateApp } from './tasks/CreateApp';
import { CreateResult } from './tasks/CreateResult';
import { CreditResult } from './tasks/CreditResult';
import { CommerceMinistryAuntList } from './workers/CommerceMinistryAuntList';

export const RouterStackScreen_CommerceMinistry: RouterStackScreenItem[] = [
  {
    name: Route.commerceMinistry,
    get component() {
      return CommerceMinistry;
    },
    options: { title: '入驻商务部' },
  },
  {
    name: Route.RegisterBusiness,
    get component() {
      return RegisterBusiness;
    },
    options: { title: '注册账号' },
  },
  {
    name: Route.BindBusiness,
    get component() {
      return BindBusiness;
    },
    options: { title: '绑定账号' },
  },
  {
    name: Route.WatchBusinessAccount,
    get component() {
      return WatchBusinessAccount;
    },
    options: { title: '商务部账号' },
  },
  {
    name: Route.ModifyBusiness,
    get component() {
      return ModifyBusiness;
    },
    options: { title: '修改信息' },
  },
  {
    name: Route.CreateApp,
    get component() {
      return CreateApp;
    },
    options: { title: '创建应用' },
  },
  {
    name: Route.CreditResult,
    get component() {
      return CreditResult;
    },
    options: { title: '获取信用信息' },
  },
  {
    name: Route.BusinessResult,
    get component() {
      return BusinessResult;
    },
    options: { title: '注册账号' },
  },
  {
    name: Route.ChangeBusinessAccount,
    get component() {
      return ChangeBusinessAccount;
    },
    options: { title: '更新商务部账号' },
  },
  {
    name: Route.CreateResult,
    get component() {
      return CreateResult;
    },
    options: { title: '创建应用' },
  },
  {
    name: Route.CommerceMinistryAuntList,
    get component() {
      return CommerceMinistryAuntList;
    },
    options: { title: '家政员列表' },
  },
];
