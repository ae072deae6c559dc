import type { RouterStackScreenItem } from '../services/routeGroup';
import { AddressEdit } from './address/AddressEdit';
import { SelectCountry } from './country/SelectCountry';
import { SettingMenu } from './menu/SettingMenu';
import { PersonSetting } from './personal/PersonSetting';
import { EditCall } from './personal/EditCall';
import { SafeValid } from './security/SafeValid';
import { SetPassword } from './security/SetPassword';
import { ModifyPassword } from './security/ModifyPassword';
import { NewPhone } from './security/NewPhone';
import { CompanySetting } from './company/CompanySetting';
import { ClueLoseShareSwitch } from './company/ClueLoseShareSwitch';
import { CreditBlackPlan } from './company/CreditBlackPlan';
import { FundSetting } from './collection/FundSetting';
import { EditFundSetting } from './collection/EditFundSetting';
import { AuntLevelAndSalary } from './levels/AuntLevelAndSalary';
import { ShopManagger } from './shops/ShopManagger';
import { ShopDetail } from './shops/ShopDetail';
import { ResumeTemplate } from './templates/ResumeTemplate';
import { MoreSettings } from './about/MoreSettings';
import { Feedback } from './about/Feedback';
import { Help } from './about/Help';
import { HelpCenter } from './about/HelpCenter';
import { TRouterNameEnum_Setting as Route } from './routes';

export const RouterStackScreen_Setting: RouterStackScreenItem[] = [
  {
    name: Route.setting,
    get component() {
      return SettingMenu;
    },
    options: { title: '设置' },
  },
  {
    name: Route.PersonSetting,
    get component() {
      return PersonSetting;
    },
    options: { title: '设置' },
  },
  {
    name: Route.EditCall,
    get component() {
      return EditCall;
    },
    options: { title: '修改对外称呼' },
  },
  {
    name: Route.SafeValid,
    get component() {
      return SafeValid;
    },
    options: { title: '安全验证' },
  },
  {
    name: Route.SetPassword,
    get component() {
      return SetPassword;
    },
    options: { title: '设置密码' },
  },
  {
    name: Route.AddressEdit,
    get component() {
      return AddressEdit;
    },
    options: { title: '编辑地址' },
  },
  {
    name: Route.CompanySetting,
    get component() {
      return CompanySetting;
    },
    options: { title: '公司设置' },
  },
  {
    name: Route.ClueLoseShareSwitch,
    get component() {
      return ClueLoseShareSwitch;
    },
    options: { title: '失效客户共享开关' },
  },
  {
    name: Route.FundSetting,
    get component() {
      return FundSetting;
    },
    options: { title: '设置资金账户和收款二维码' },
  },
  {
    name: Route.AuntLevelAndSalary,
    get component() {
      return AuntLevelAndSalary;
    },
    options: { title: '技师级别和对应工资' },
  },
  {
    name: Route.CreditBlackPlan,
    get component() {
      return CreditBlackPlan;
    },
    options: { title: '家政诚信黑名单共享计划' },
  },
  {
    name: Route.Help,
    get component() {
      return Help;
    },
    options: { title: '帮助' },
  },
  {
    name: Route.ShopManagger,
    get component() {
      return ShopManagger;
    },
    options: { title: '门店管理' },
  },
  {
    name: Route.ShopDetail,
    get component() {
      return ShopDetail;
    },
    options: { title: '店铺详情' },
  },
  {
    name: Route.ResumeTemplate,
    get component() {
      return ResumeTemplate;
    },
    options: { title: '简历模板' },
  },
  {
    name: Route.EditFundSetting,
    get component() {
      return EditFundSetting;
    },
    options: { title: '编辑收款账户' },
  },
  {
    name: Route.SelectCountry,
    get component() {
      return SelectCountry;
    },
    options: { title: '国家选择' },
  },
  {
    name: Route.moreSettings,
    get component() {
      return MoreSettings;
    },
    options: { title: '更多' },
  },
  {
    name: Route.Feedback,
    get component() {
      return Feedback;
    },
    options: { title: '反馈' },
  },
  {
    name: Route.ModifyPassword,
    get component() {
      return ModifyPassword;
    },
    options: { title: '修改密码' },
  },
  {
    name: Route.NewPhone,
    get component() {
      return NewPhone;
    },
    options: { title: '填写新的手机号' },
  },
  {
    name: Route.helpCenter,
    get component() {
      return HelpCenter;
    },
    options: { title: '帮助中心' },
  },
];
