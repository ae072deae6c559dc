import type { SharePlatform, ShareType } from '../enums';
import type { ShareParam } from '../publicTool/pageTool';

/** The bridge page that is shared where a mini-program card cannot be. */
export interface BridgeShare {
  /** A value of `AppletH5TypeEnum`. */
  type: number;
  /** Query of the mini-program page. */
  param: string;
  /** Path of the mini-program page. */
  pageUrl: string;
  shareParam: ShareParam;
}

/** What is shared, and how. */
export interface ShareContentData {
  platform: SharePlatform;
  /** Kind of content, for the WeChat platforms. */
  shareType?: ShareType;
  title?: string;
  /** Text of the card, or the text that is shared or sent by SMS. */
  content?: string;
  /** Picture of the card, or the picture that is shared or saved. */
  image?: string;
  url?: string;
  /** WeChat account of the mini program. */
  userName?: string;
  /** Page of the mini program, with its query. */
  path?: string;
  /** What a copied link is called in the toast. */
  name?: string;
  /** The host's sheet replaces it by the finished share. */
  spSkipParam?: BridgeShare | (ShareParam & { url: string });
  /** The caller's own action, run in place of the share. */
  customClick?: () => void;
  /** Tells several targets of one platform apart in the host's answer. */
  flag?: string | number;
  needCustomClick?: boolean;
}

/** One target of a share sheet. */
export interface ShareItem {
  /** Address of the target's picture. */
  icon: string;
  name: string;
  /** Badge on the picture's lower edge. */
  desc?: string;
  descBgColor?: string;
  newFlag?: boolean;
  shareContentData: ShareContentData;
}
