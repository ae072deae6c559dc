import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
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
  screen(Route.commerceMinistry, () => CommerceMinistry, '入驻商务部'),
  screen(Route.RegisterBusiness, () => RegisterBusiness, '注册账号'),
  screen(Route.BindBusiness, () => BindBusiness, '绑定账号'),
  screen(Route.WatchBusinessAccount, () => WatchBusinessAccount, '商务部账号'),
  screen(Route.ModifyBusiness, () => ModifyBusiness, '修改信息'),
  screen(Route.CreateApp, () => CreateApp, '创建应用'),
  screen(Route.CreditResult, () => CreditResult, '获取信用信息', ['resultKey']),
  screen(Route.BusinessResult, () => BusinessResult, '注册账号', ['resultKey']),
  screen(Route.ChangeBusinessAccount, () => ChangeBusinessAccount, '更新商务部账号'),
  screen(Route.CreateResult, () => CreateResult, '创建应用', ['resultKey']),
  screen(Route.CommerceMinistryAuntList, () => CommerceMinistryAuntList, '家政员列表'),
];
