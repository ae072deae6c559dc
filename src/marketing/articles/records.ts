import type { Id, Sent } from '../../services/request/sent';

export type ArticleRecord = Sent<{
  id: Id;
  title: string;
  /** Id of its category. */
  cate: Id;
  cateName: string;
  /** HTML */
  content: string;
  coverImg: string;
  /** Only the featured article has them. */
  imgUrlList: string[];
  addTime: number;
  updateTime: number;
  /** How often it was read and shared. */
  pvNum: number;
  shareNum: number;
  /** 1 once it may be shared. */
  state: number;
  /** Written by the user: to be edited, deleted and shared with other companies. */
  isSelf: boolean;
  isCollection: boolean;
  /** Id of the entry in the user's collection. */
  collectionId: Id;
  /** 1 when other companies see it. */
  isPublic: number;
}>;

export type ArticleCategory = Sent<{ id: Id; name: string }>;

/** What stands at the end of an article, as a shop has chosen it. */
export type ArticleShopConfig = Sent<{
  showAuntMode: number;
  /** Workers chosen by hand. */
  showAuntList: Id[];
  showRecommendFlag: number;
}>;

/** Workers under an article: none, the user's own, or those chosen by hand. */
export const ARTICLEAUNTCONFIG_NONE = 0;
export const ARTICLEAUNTCONFIG_MY_ADD = 1;
export const ARTICLEAUNTCONFIG_CUSTOM = 2;
export const RELATIVE_ARTICLE_SHOW = 1;
