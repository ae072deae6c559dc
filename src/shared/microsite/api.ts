import type { Id, Sent } from '../../services/request/sent';
import { ask } from '../../services/request/request';

/** A colour of the site, with the ground that goes with it. */
export type MicrositeColor = Sent<{
  id: Id;
  name: string;
  themeColor: string;
  bgColor: string;
}>;

export type MicrositeBanner = Sent<{ url: string }>;

/** What a site can be dressed in. */
export type ShopTemplateChoices = Sent<{
  colorList: MicrositeColor[];
  bannerList: MicrositeBanner[];
}>;

export const queryChoices = async () =>
  (await ask<ShopTemplateChoices | null>('/b/shoptemplate/queryChooseConfVo', {})) ?? {};
