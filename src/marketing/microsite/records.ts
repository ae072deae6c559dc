import type { Id, Sent } from '../../services/request/sent';
import type { MicrositeBanner } from '../../shared/microsite/api';

/** How a shop's site looks, and what it shows. It keeps fields that no screen knows. */
export type ShopTemplate = Sent<{
  themeColor: string;
  bgColor: string;
  /** In the order of the carousel. */
  bannerList: MicrositeBanner[];
  /** Qualifications: all, and those that the site shows. */
  allAdvantageList: string[];
  advantageList: string[];
  /** The modules of the page: see `modules.ts`. */
  comment: number;
  knowledge: number;
  showAuntRule: number;
  showAuntIdList: Id[];
  auntModuleRule: number;
  auntModuleIdList: Id[];
}>;

/** What the modules of the page show. */
export type ModuleSetting = Pick<
  ShopTemplate,
  | 'comment'
  | 'knowledge'
  | 'showAuntRule'
  | 'showAuntIdList'
  | 'auntModuleRule'
  | 'auntModuleIdList'
>;

export const PICTURE = 1;
export const VIDEO = 2;

export type ShopMediaItem = Sent<{
  photoUrl: string;
  /** `PICTURE` or `VIDEO`. */
  mediaType: number;
  /** The group that it belongs to. */
  photoType: number;
}>;

/** What the site tells about the shop. */
export type ShopPicInfo = Sent<{
  tel: string;
  address: string;
  introduction: string;
  honorPicList: ShopMediaItem[];
  evalPicList: ShopMediaItem[];
  envPicList: ShopMediaItem[];
  serviceGuarList: string[];
  /** Goes along with a share of the site. */
  shareWriting: string;
}>;

export type VisitCounts = Sent<{
  currentDayNum: number;
  currentWeekNum: number;
  currentMonthNum: number;
  total: number;
}>;

export type MicrositeVisitor = Sent<{
  id: Id;
  /** In WeChat, as far as the visitor lets it be known. */
  nickName: string;
  customerName: string;
  phone: string;
  headImgUrl: string;
  province: string;
  city: string;
  day: string;
  time: string;
  /** Where the visit came from. */
  source: string;
  /** The lead that was made of the visitor. */
  clueVo: { id: Id; state: number };
}>;
