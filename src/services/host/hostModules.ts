import type { ColorValue } from 'react-native';
import type { FeedbackKind } from '../feedback/drawings';
import type {
  CertificatePhotoType,
  ChoosePickerType,
  FileType,
  LogType,
  MiniProgramType,
  SharePlatform,
} from '../enums';
import type { HostPicker } from '../nativeAPI/hostPickers';
import type { SelectedFile } from '../nativeAPI/file';
import type { Position } from '../nativeAPI/location';
import type { Id } from '../request/sent';
import type { UserInfo } from '../login/loginRecord';
import type { ShareItem } from '../sharing/ShareItem';

/** How an operation answers: `answer(null, result)`, or `answer(text)` when it failed; once. */
export type Answer<T = unknown> = (error: unknown, result?: T) => void;

type Nothing = Record<string, never>;

/** Where a share goes, or that the host is to offer its own list. */
export type ShareTarget =
  | { needNativeUI: false; platform: Exclude<SharePlatform, 'NONE'> }
  | { needNativeUI: true; platform: '' };

interface Card {
  title: string;
  content: string;
  image: string;
  url: string;
}

/** An address with its place on the map, as owners store it with their records. */
export interface MapAddress {
  province: string;
  city: string;
  district: string;
  /** Street and house. */
  address: string;
  /** Texts from the place list, as given from the host's picker. */
  longitude: string | number;
  latitude: string | number;
  /** The place's name. */
  title: string;
}

/** 1 for pictures, 2 for films, 3 for both. */
export type MediaType = 1 | 2 | 3;

export interface PhotoRequest {
  /**
   * 1 or 2 for the album, 4 for the camera, 6 for a film, or a value of `CertificatePhotoType`:
   * 7 and 8 for the sides of an identity card, 9 for a business licence. Without one the album
   * with a box to crop the picture.
   */
  photoType?: 1 | 2 | 4 | 6 | CertificatePhotoType;
  /** 1 for a film. */
  returnType?: 0 | 1;
  returnOriginal?: boolean;
  maxSize?: number;
  clip?: boolean;
  needCheckToClip?: boolean;
  cropBoxRatioWidth?: number;
  cropBoxRatioHeight?: number;
}

/** A toast, an indicator, or the end of both. `timeOut` is in milliseconds; without one the indicator stays. */
export type HostFeedback =
  | { type: 'Toast'; msg: string; timeOut: number }
  | { type: FeedbackKind; msg: string; timeOut?: number }
  | { type: 'hideLoading' };

/** The tables of the module's routes that the Android host gets at start-up. */
export interface HostTables {
  /** Routes that the host draws on a white background. */
  whiteBgColorModule: string[];
  /** Hosted pages: the host adds the time to `route` and opens it. */
  h5RouteConfig: { name: string; route: string }[];
  /** Which route a message's page type opens; `key` names the parameter that takes the message's `id`. */
  messageGotoRouteConfig: {
    pageType: number;
    name: string;
    route: string;
    key?: string;
    otherParam?: Readonly<Record<string, unknown>>;
  }[];
}

/** A live lesson as the host's own page streams it. */
export interface LiveStream {
  AppId: string;
  roomId?: Id | null;
  channelName: string;
  publishUrl: string;
  liveStreamingName?: string | null;
  nickName: string;
  userPhoto: string;
  userId?: Id | null;
  token: string;
}

/** A payment as the back end has prepared it for WeChat, with all its fields. */
export interface WechatPayment {
  appid?: string;
  partnerid?: string;
  prepayid?: string;
  noncestr?: string;
  timestamp?: string;
  package?: string;
  /** Holds the app id, not a signature: the host gets the signature itself. */
  sign?: string;
  [field: string]: unknown;
}

/**
 * The native modules that hosts lend, with each operation as they offer it. Most take one record
 * and answer once. A host may lack any: `callHost`, `tellHost` and `hostOperation` ask for them by
 * these names, and the simulated phone (`simulator/phone/modules`) offers all.
 *
 * `npx tsx tools/embedding.ts` writes them into EMBEDDING.md, with what a comment says of each.
 */
export interface HostModules {
  base: {
    /** Needed: the login that the host holds, for a launch without a token or with an old one. */
    getUserInfo(nothing: Nothing, answer: Answer<{ token?: string } | null>): void;
    /** Needed: tells the app by its bundle id, and a version that the store reviews. */
    getDeviceInfo(
      nothing: Nothing,
      answer: Answer<{ appVersion?: string; bundleId?: string } | null>,
    ): void;
    /** Who has signed in. */
    saveUserInfo(user: UserInfo, answer: Answer): void;
  };

  extra: {
    /** Needed: the app's version, such as "2.1.6". Without it the host counts as 1.0.0. */
    getVersion(nothing: Nothing, answer: Answer<string>): void;
    /** A page has been drawn: a host that covers the module meanwhile uncovers it. */
    notificationNativeRenderFinish(route: { key: string }, answer: Answer): void;
    /** What the host may want to know of the module's routes. */
    configPramToNative(tables: HostTables, answer: Answer): void;
    /** A hosted page, or on Android one of the host's own ("NT" and a name of the table of pages). An Android host that offers it needs all pages of that table: the module's own stand in only without it. */
    openUri(page: { key: string; title?: string; value: object }, answer: Answer): void;
    /** A line for the host's log. */
    logRecord(line: { log: string; type?: LogType }, answer: Answer): void;
    /** An error for the host's record. The `.hbc.map` of the bundle leads from `stack` to the source. */
    recordError(
      error: { errorInfo: string; showDialog: boolean; stack?: string },
      answer: Answer,
    ): void;
    /** Better left out: the module draws its own. */
    showLoading(shown: HostFeedback, answer: Answer): void;
    /** Better left out: the module draws its own. */
    showChoosePicker(
      picker: HostPicker,
      answer: Answer<{ value?: any; longPressSelectValue?: any[] }>,
    ): void;
    /** Needed: pictures and films from the album; `imageList` holds stored addresses, or local paths without an upload. */
    photoAndUpload(
      request: {
        maxSize: number;
        needUploadImage: boolean;
        mediaType: MediaType;
        watermark?: boolean;
      },
      answer: Answer<{ imageList?: string[] | string } | null>,
    ): void;
    /** Needed for sharing a page. */
    share(card: Card & ShareTarget, answer: Answer): void;
    /** Needed for sharing a picture: `filePath` is a path, or the address of a picture. */
    shareImage(image: { filePath: string } & ShareTarget, answer: Answer): void;
    /** Needed for sharing a text. */
    shareText(text: { text: string } & ShareTarget, answer: Answer): void;
    /** Needed for sharing a page of a WeChat mini program. */
    shareSP(
      card: Card & { userName: string; spPath: string; miniProgramType: MiniProgramType },
      answer: Answer,
    ): void;
    /** Needed for opening a WeChat mini program. */
    openWXMiniProgram(
      page: { userName: string; path: string; miniProgramType: MiniProgramType },
      answer: Answer,
    ): void;
    /** Better left out: the module draws its own. */
    showSharePopup(
      sheet: {
        type: typeof ChoosePickerType.SELECT_MENU;
        config: ShareItem[];
        cancelBtnText?: string;
        lineLmitSize?: number;
      },
      answer: Answer<{
        /** The user chose a target that has an action of the caller's. */
        customClick?: boolean;
        platform?: string;
        shareBtnData?: { flag?: unknown };
      }>,
    ): void;
    /** For the page of developers only. */
    bindWx(nothing: Nothing, answer: Answer): void;
    /** Needed by teachers: opens the host's page that streams a lesson. */
    liveStreaming(stream: LiveStream, answer: Answer): void;
    /** Needed: ends the login of the host, and with it the module. The user has been asked already. */
    logout(
      question: { message?: string; title?: string; buttonLabels?: string[] },
      answer: Answer,
    ): void;
  };

  util: {
    /** Needed: the camera, and one picture or film from the album. */
    photo(request: PhotoRequest, answer: Answer<{ filePath?: string } | null>): void;
    /** Needed: saves a picture, by its address or its path. `fileType` is its ending, or on Android "file" for a document. */
    saveImageToAlbum(
      file: { image: string; fileType: string; fileName?: string },
      answer: Answer,
    ): void;
    /** Needed for own contract templates. */
    selectSystemFile(
      request: { fileType: FileType; needUpload?: boolean },
      answer: Answer<SelectedFile>,
    ): void;
    /** For the page of developers only. */
    scan(nothing: Nothing, answer: Answer<{ value?: string }>): void;
    /** The address of a code's picture. Without it the back end draws codes. */
    createQRCode(
      code: {
        url: string;
        width: number;
        height?: number;
        color?: string;
        bgColor?: string;
        margin?: number;
        centerLogoUrl?: string;
      },
      answer: Answer<{ value?: string } | null>,
    ): void;
    /** Asked by no screen. */
    decodeQrCode(picture: { url: string }, answer: Answer<{ value?: string } | null>): void;
    /** Before a lesson plays; `netType` "CMWAP" is mobile data, and the user is warned. */
    getNetConfig(request: { needMonitor: boolean }, answer: Answer<{ netType?: string }>): void;
    /** Opens a page in the host's own browser, with these headers. */
    openLink(
      page: {
        remoteUrl: string;
        remoteName: string;
        openExitBtn?: boolean;
        headerParam?: { key: string; value: string }[];
      },
      answer: Answer,
    ): void;
    /** The colour of the header, for the system's bar above it. */
    setTitleBarBgColor(bar: { color?: ColorValue }, answer: Answer): void;
    /** Better left out, with `hideLoading`: the module draws its own. `duration` is 1 for a short toast, 2 for a long one. */
    showTips(
      toast: { msg: string; subStr: ''; type: string; duration: 1 | 2 },
      answer: Answer,
    ): void;
    /** Better left out, with `showTips`. */
    hideLoading(): void;
    /** Asked by no screen. */
    setupIconfont(font: { url: string }, answer: Answer): void;
    /** The user looks for an update of the app. */
    appUpdate(): void;
  };

  micro: {
    /** Needed: ends the module; on Android at the way back from its first screen, on iOS after a fatal error. */
    close(): void;
    /** The same, with what the user has chosen for a page of the host, as JSON. */
    closeAndReturnParam(chosen: { value?: string }, answer: Answer): void;
  };

  session: {
    /** Keeps a value until the app ends. Without it option lists are loaded again. */
    set(entry: { key: string; value: unknown }, answer: Answer): void;
    /** Gives it back. */
    get(entry: { key: string }, answer: Answer<any>): void;
  };

  pay: {
    /** Needed: pays in WeChat's app. `sign` holds the app id, not a signature: the host gets the signature itself. An error without words counts as a payment that may have succeeded. Answer when WeChat has reported, not when it has opened; a return without a report needs no answer, since the module asks the back end. Forget the callback before you call it: WeChat may report twice, or to an app that was started anew and has none. */
    wxpay(order: { payInfo: WechatPayment }, answer: Answer): void;
  };

  geolocation: {
    /** Needed: where the phone is, in the coordinates of Chinese maps (GCJ-02), as all positions are. `targetAccuracy` is in metres; `withReGeocode` asks for the city too. */
    get(
      request: { targetAccuracy: number; withReGeocode: boolean },
      answer: Answer<Position>,
    ): void;
  };

  map: {
    /** Needed in China: the host's page on which the user finds an address. The module's own has a map of Google's. */
    view(
      start: { longitude: number; latitude: number; city: string; address: string },
      answer: Answer<MapAddress>,
    ): void;
  };

  AIApi: {
    /** Needed for dictation. What is heard comes by the event `speechRecognition`. Answers once it listens: after the user has allowed the microphone. */
    startSpeechRecognition(nothing: Nothing, answer: Answer): void;
    /** The same. */
    stopSpeechRecognition(nothing: Nothing, answer: Answer): void;
  };

  VideoManager: {
    /** Better left out: the film's own player fills the screen too, and its package has a module of this name, of which Android keeps one. */
    fullScreenPlay(film: { url?: string | null }, answer: Answer): void;
  };

  Umeng: {
    /** Analytics. */
    onEventWithMap(event: string, attributes: object): void;
    /** Analytics. */
    onPageBegin(page: string): void;
    /** Analytics. */
    onPageEnd(page: string): void;
  };

  UmAnalytics: {
    /** Analytics. */
    numEvent(event: string, attributes: object): void;
    /** Analytics. */
    beginLogPageView(page: string): void;
    /** Analytics. */
    endLogPageView(page: string): void;
  };

  CheckVersionModule: {
    /** Asked by no screen. */
    updateApk(url: string, extra?: unknown): void;
  };

  VeltoNotification: {
    /** The module listens now: the host tells pushed messages by the event `iOSPushNotification`, first the one that has started the app. */
    startReceiveNotification(): void;
  };
}

/** All that an operation is called with. */
export type PartsOf<Operation> = Operation extends (...parts: infer Parts) => void ? Parts : never;

/** The record that an operation takes; nothing fits one that answers nobody. */
export type RecordOf<Operation> =
  PartsOf<Operation> extends [infer Taken, Answer<any>] ? Taken : never;

export type ResultOf<Operation> =
  PartsOf<Operation> extends [any, Answer<infer Result>] ? Result : void;
