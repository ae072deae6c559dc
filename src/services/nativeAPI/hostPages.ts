import { Platform } from 'react-native';
import { hostOperation, tellHost } from '../host/hostCall';
import type { Id } from '../request/sent';
import { checkAppVersion, type VersionGate } from './versionGate';

/** What the host's poster editor takes. */
export interface PosterConfig {
  pageTitle?: string;
  needUserInfo?: boolean;
  userPhoto?: string;
  shopName?: string;
  userName?: string;
  /** The name, followed by the phone number in round brackets. */
  userPhone?: string | number;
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

/**
 * The pages that Android hosts draw themselves: what each takes, and what it hands back when it
 * closes. Without `extra.openUri` the module's own stand in for all.
 */
export interface NativePages {
  /** Pictures with texts and a code. Gives the address of the one that was made. */
  PosterEdit(poster: PosterConfig): { value?: string };
  /** PDF files. `bottonConfigValue` is a list of buttons under them as JSON: `name`, and what each shares. */
  PdfPreview(files: {
    url: string | string[];
    title: string;
    /** Spelled as the host reads it. */
    bottonConfigValue?: string;
  }): unknown;
  /** An editor for HTML. `action` holds six switches, 0 or 1, for tools of the host's choice. */
  RichTextEdit(text: {
    pageTitle: string;
    contentTitle: string;
    richText: string;
    limitTextSize: number;
    action: number[];
  }): { data?: string };
  /** The same for an article, which the host stores itself. */
  AddArticle(article: { id?: Id; action: number[] }): { data?: { id?: Id } };
  /** Somebody of the phone's contacts. */
  SelectPhone(nothing: Nothing): { value?: string; name?: string };
  /** One of the country's peoples. */
  SelectNation(nothing: Nothing): { value?: string };
  /** Somebody signs by hand. Gives the address of the stored picture. */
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
