import type { ColorValue } from 'react-native';
import type { ChoosePickerType, FileType, LogType, MiniProgramType } from './enums';
import type { SelectedFile } from './nativeAPI/file';
import type { Position } from './nativeAPI/location';
import type { UserInfo } from './session';
import type { ShareItem } from './ShareItem';

/** How an operation answers. An error is a text or {error}. */
export type Answer<T = unknown> = (error: unknown, result?: T) => void;

type Nothing = Record<string, never>;

/** Where a share goes; without a platform the host offers its own list. */
interface Target {
  needNativeUI: boolean;
  platform: string;
}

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

export interface PhotoRequest {
  /** 1 or 2 for the album, 4 for the camera, 6 for a film, or a value of `CertificatePhotoType`. */
  photoType?: number;
  /** 1 for a film. */
  returnType?: number;
  returnOriginal?: boolean;
  maxSize?: number;
  clip?: boolean;
  needCheckToClip?: boolean;
  cropBoxRatioWidth?: number;
  cropBoxRatioHeight?: number;
}

/**
 * The native modules that hosts lend, with each operation as they offer it. Most take one record
 * and answer once. A host may lack any: `callHost`, `tellHost` and `hostOperation` ask for them by
 * these names, and the simulated phone (`simulator/phone/modules`) offers all.
 */
export interface HostModules {
  base: {
    getUserInfo(nothing: Nothing, answer: Answer<{ token?: string } | null>): void;
    getDeviceInfo(
      nothing: Nothing,
      answer: Answer<{ appVersion?: string; bundleId?: string } | null>,
    ): void;
    saveUserInfo(user: UserInfo, answer: Answer): void;
  };

  extra: {
    getVersion(nothing: Nothing, answer: Answer<string>): void;
    notificationNativeRenderFinish(route: { key: string }, answer: Answer): void;
    configPramToNative(tables: object, answer: Answer): void;
    /** A page of the host's own ("NT" and a name of `NativePages`) or a hosted one. */
    openUri(page: { key: string; title?: string; value: object }, answer: Answer): void;
    logRecord(line: { log: string; type?: LogType }, answer: Answer): void;
    recordError(error: { errorInfo: string; showDialog: boolean }, answer: Answer): void;
    showLoading(shown: { type: string; msg?: string; timeOut?: number }, answer: Answer): void;
    showChoosePicker(
      picker: { type: ChoosePickerType; config: object; data: readonly unknown[] },
      answer: Answer<{ value?: any; longPressSelectValue?: any[] }>,
    ): void;
    photoAndUpload(
      request: {
        maxSize: number;
        needUploadImage: boolean;
        /** 1 for pictures, 2 for films, 3 for both. */
        mediaType: number;
        watermark?: boolean;
      },
      answer: Answer<{ imageList?: unknown } | null>,
    ): void;
    share(card: Card & Target, answer: Answer): void;
    shareImage(image: { filePath: string } & Target, answer: Answer): void;
    shareText(text: { text: string } & Target, answer: Answer): void;
    shareSP(
      card: Card & { userName: string; spPath: string; miniProgramType: MiniProgramType },
      answer: Answer,
    ): void;
    openWXMiniProgram(
      page: { userName: string; path: string; miniProgramType: MiniProgramType },
      answer: Answer,
    ): void;
    showSharePopup(
      sheet: {
        type: ChoosePickerType;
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
    bindWx(nothing: Nothing, answer: Answer): void;
    liveStreaming(stream: object, answer: Answer): void;
    logout(
      question: { message?: string; title?: string; buttonLabels?: string[] },
      answer: Answer,
    ): void;
  };

  util: {
    photo(request: PhotoRequest, answer: Answer<{ filePath?: string } | null>): void;
    saveImageToAlbum(
      file: { image: string; fileType: string; fileName?: string },
      answer: Answer,
    ): void;
    selectSystemFile(
      request: { fileType: FileType; needUpload?: boolean },
      answer: Answer<SelectedFile>,
    ): void;
    scan(nothing: Nothing, answer: Answer<any>): void;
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
    decodeQrCode(picture: { url: string }, answer: Answer<{ value?: string } | null>): void;
    getNetConfig(request: { needMonitor: boolean }, answer: Answer<{ netType?: string }>): void;
    openLink(
      page: {
        remoteUrl: string;
        remoteName: string;
        openExitBtn?: boolean;
        headerParam?: { key: string; value: string }[];
      },
      answer: Answer,
    ): void;
    setTitleBarBgColor(bar: { color?: ColorValue }, answer: Answer): void;
    showTips(
      toast: { msg: string; subStr: string; type: string; duration: number },
      answer: Answer,
    ): void;
    hideLoading(): void;
    setupIconfont(font: { url: string }, answer: Answer): void;
    appUpdate(): void;
  };

  micro: {
    close(): void;
    closeAndReturnParam(chosen: { value?: string }, answer: Answer): void;
  };

  session: {
    set(entry: { key: string; value: unknown }, answer: Answer): void;
    get(entry: { key: string }, answer: Answer<any>): void;
  };

  pay: {
    wxpay(order: { payInfo: object }, answer: Answer): void;
  };

  geolocation: {
    get(
      request: { targetAccuracy: number; withReGeocode: boolean },
      answer: Answer<Position>,
    ): void;
  };

  map: {
    /** The host's page on which the user finds an address. */
    view(
      start: { longitude: number; latitude: number; city: string; address: string },
      answer: Answer<MapAddress>,
    ): void;
  };

  /** Tells what it hears by the event "speechRecognition". */
  AIApi: {
    startSpeechRecognition(nothing: Nothing, answer: Answer): void;
    stopSpeechRecognition(nothing: Nothing, answer: Answer): void;
  };

  VideoManager: {
    /** The Android host's own player. */
    fullScreenPlay(film: { url?: string | null }, answer: Answer): void;
    // The package of the inline player talks to a module of this name too.
    seekCmd(player: number, seconds: number, tolerance?: number): void;
    setFullScreenCmd(player: number, isFull: boolean): void;
    setPlayerPauseStateCmd(player: number, isPaused: boolean): void;
  };

  /** Analytics of Android hosts. */
  Umeng: {
    onEventWithMap(event: string, attributes: object): void;
    onPageBegin(page: string): void;
    onPageEnd(page: string): void;
  };

  /** Analytics of iOS hosts. */
  UmAnalytics: {
    numEvent(event: string, attributes: object): void;
    beginLogPageView(page: string): void;
    endLogPageView(page: string): void;
  };

  CheckVersionModule: {
    updateApk(url: string, extra?: unknown): void;
  };

  /** Tells pushed messages by the event "iOSPushNotification". */
  VeltoNotification: {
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
