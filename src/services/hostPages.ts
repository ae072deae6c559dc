import { Platform } from 'react-native';
import { hostOperation, tellHost } from './hostCall';
import type { Id } from './request/sent';
import { checkAppVersion, type VersionGate } from './versionGate';

/** What the host's poster editor takes. */
export interface PosterConfig {
  pageTitle?: string;
  needUserInfo?: boolean;
  userPhoto?: string;
  shopName?: string;
  userName?: string;
  /** The name, followed by the phone number in round brackets. */
  userPhone?: string;
  imageUrl?: string[];
  /** Position of the picture to begin with. */
  startIndex?: number;
  qrcode?: string;
  /** Page that the host makes a code of, in place of `qrcode`. */
  againCreateQrcodeUrl?: string;
  clipBgPercent?: number;
  headEditBg?: string;
  needOneselfHandlerShare?: boolean;
  needShare?: boolean;
  shareTextList?: unknown[];
  btnName?: string[];
  needGallerySelectImage?: boolean;
  needUploadImage?: boolean;
  clipWidth?: number;
  clipHeight?: number;
  rightBtnName?: string;
}

type Nothing = Record<string, never>;

/** The pages that hosts draw themselves: what each takes, and what it hands back when it closes. */
export interface NativePages {
  /** The address of the picture that was made, where the host stores it. */
  PosterEdit(poster: PosterConfig): { value?: string };
  PdfPreview(files: {
    url: string | string[];
    title: string;
    /** Buttons under the file, as JSON. Spelled as the host reads it. */
    bottonConfigValue?: string;
  }): unknown;
  /** `action` holds six switches, 0 or 1, for the editor's tools. */
  RichTextEdit(text: {
    pageTitle: string;
    contentTitle: string;
    richText: string;
    limitTextSize: number;
    action: number[];
  }): { data?: string };
  /** The host stores the article itself. */
  AddArticle(article: { id?: Id; action: number[] }): { data?: { id?: Id } };
  /** Somebody of the phone's contacts. */
  SelectPhone(nothing: Nothing): { value?: string; name?: string };
  SelectNation(nothing: Nothing): { value?: string };
  /** The address of the signature's picture. */
  Signature(config: { needUploadImage?: boolean }): { value?: string };
  /** The customer service. */
  ServerDialog(nothing: Nothing): unknown;
}

/** Whether the host opens hosted pages. Where it does not, the module does. */
export const hostOpensPages = (): boolean => !!hostOperation('extra', 'openUri');

/**
 * Whether the host has a page of its own, such as an editor or a viewer:
 * Android hosts do, some from a version on. Elsewhere the module's own screen
 * stands in.
 */
export const hostHasPage = (gate?: VersionGate): boolean =>
  Platform.OS === 'android' && hostOpensPages() && (!gate || checkAppVersion(gate) >= 0);

/** The Android host covers the module until one of its pages has been drawn. */
export const tellRouteDrawn = (route?: string | null): void =>
  tellHost('extra', 'notificationNativeRenderFinish', { key: route || 'home' });
