import type { RouterStackScreenItem } from '../../services/routeGroup';
import { Microsite } from './Microsite';
import { MicrositeModuleSettingDetail } from './MicrositeModuleSettingDetail';
import { MicrositePreview } from './MicrositePreview';
import { MicrositeSelectBanner } from './MicrositeSelectBanner';
import { MicrositeSelectColor } from './MicrositeSelectColor';
import { MicrositeSetting } from './MicrositeSetting';
import { MicrositeSettingShopDetail } from './MicrositeSettingShopDetail';
import { MicrositeShareTextEdit } from './MicrositeShareTextEdit';
import { MicrositeSP } from './MicrositeSP';
import { MicrositeVistor } from './MicrositeVistor';
import { TRouterNameEnum_Microsite as Route } from './routes';

export const RouterStackScreen_Microsite: RouterStackScreenItem[] = [
  {
    name: Route.microsite,
    get component() {
      return Microsite;
    },
    options: { title: '微网站预览' },
  },
  {
    name: Route.MicrositeSetting,
    get component() {
      return MicrositeSetting;
    },
    options: { title: '微网站设置' },
  },
  {
    name: Route.MicrositeSelectBanner,
    get component() {
      return MicrositeSelectBanner;
    },
    options: { title: '宣传图设置' },
  },
  {
    name: Route.MicrositeSelectColor,
    get component() {
      return MicrositeSelectColor;
    },
    options: { title: '微网站主题色设置' },
  },
  {
    name: Route.MicrositeSettingShopDetail,
    get component() {
      return MicrositeSettingShopDetail;
    },
    options: { title: '微网站设置' },
  },
  {
    name: Route.MicrositePreview,
    get component() {
      return MicrositePreview;
    },
    options: { title: '网站皮肤' },
  },
  {
    name: Route.MicrositeSP,
    get component() {
      return MicrositeSP;
    },
    options: { title: '小程序' },
  },
  {
    name: Route.MicrositeVistor,
    get component() {
      return MicrositeVistor;
    },
    options: { title: '微网站访客' },
  },
  {
    name: Route.MicrositeModuleSettingDetail,
    get component() {
      return MicrositeModuleSettingDetail;
    },
    options: { title: '微网站设置' },
  },
  {
    name: Route.MicrositeShareTextEdit,
    get component() {
      return MicrositeShareTextEdit;
    },
    options: { title: '分享文案编辑' },
  },
];
