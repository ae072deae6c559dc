import type { ShopInfo } from '../../services/login/loginRecord';
import type { ModuleSetting, ShopTemplate } from './records';
import type { MicrositeBanner, MicrositeColor } from '../../shared/microsite/api';

export const TRouterNameEnum_Microsite = {
  microsite: 'microsite',
  MicrositeSetting: 'MicrositeSetting',
  MicrositeSelectBanner: 'MicrositeSelectBanner',
  MicrositeSelectColor: 'MicrositeSelectColor',
  MicrositeSettingShopDetail: 'MicrositeSettingShopDetail',
  MicrositePreview: 'MicrositePreview',
  MicrositeSP: 'MicrositeSP',
  MicrositeVistor: 'MicrositeVistor',
  MicrositeModuleSettingDetail: 'MicrositeModuleSettingDetail',
  MicrositeShareTextEdit: 'MicrositeShareTextEdit',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    microsite: undefined;
    MicrositeSetting: { shopInfo?: ShopInfo } | undefined;
    MicrositeSelectBanner: {
      bannerList: MicrositeBanner[];
      selectedBanner?: MicrositeBanner[];
      callback?: (key: 'bannerList', banners: MicrositeBanner[]) => void;
    };
    MicrositeSelectColor: {
      colors?: MicrositeColor[];
      selectedColor?: string;
      /** Called once for each of the two colours. */
      callback?: (key: 'themeColor' | 'bgColor', color: string) => void;
    };
    MicrositeSettingShopDetail: undefined;
    MicrositePreview: {
      companyId?: string;
      color?: string;
      banner?: string;
      usedCallback?: () => void;
    };
    MicrositeSP: undefined;
    MicrositeVistor: undefined;
    MicrositeModuleSettingDetail: {
      data: ShopTemplate;
      /** Told what was saved, for an opener that goes on holding the template. */
      onSaved?: (setting: ModuleSetting) => void;
    };
    MicrositeShareTextEdit: { shareText?: string; callBack?: (text: string) => void };
  }
}
