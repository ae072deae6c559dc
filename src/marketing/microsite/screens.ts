import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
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
  screen(Route.microsite, () => Microsite, '微网站预览'),
  screen(Route.MicrositeSetting, () => MicrositeSetting, '微网站设置', ['shopInfo.id']),
  screen(Route.MicrositeSelectBanner, () => MicrositeSelectBanner, '宣传图设置'),
  screen(Route.MicrositeSelectColor, () => MicrositeSelectColor, '微网站主题色设置'),
  screen(Route.MicrositeSettingShopDetail, () => MicrositeSettingShopDetail, '微网站设置'),
  screen(Route.MicrositePreview, () => MicrositePreview, '网站皮肤', ['companyId']),
  screen(Route.MicrositeSP, () => MicrositeSP, '小程序'),
  screen(Route.MicrositeVistor, () => MicrositeVistor, '微网站访客'),
  screen(Route.MicrositeModuleSettingDetail, () => MicrositeModuleSettingDetail, '微网站设置'),
  screen(Route.MicrositeShareTextEdit, () => MicrositeShareTextEdit, '分享文案编辑'),
];
