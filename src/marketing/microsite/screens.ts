import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { Microsite } from './Microsite';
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
      return PlaceholderScreen;
    },
    options: { title: '微网站设置' },
  },
  {
    name: Route.MicrositeSelectBanner,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '宣传图设置' },
  },
  {
    name: Route.MicrositeSelectColor,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '微网站主题色设置' },
  },
  {
    name: Route.MicrositeSettingShopDetail,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '微网站设置' },
  },
  {
    name: Route.MicrositePreview,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '网站皮肤' },
  },
  {
    name: Route.MicrositeSP,
    get component() {
      return PlaceholderScreen;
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
      return PlaceholderScreen;
    },
    options: { title: '微网站设置' },
  },
  {
    name: Route.MicrositeShareTextEdit,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '分享文案编辑' },
  },
];
