/** Kinds of page that the web-view screen shows. */
export const WebViewActionEnum = {
  PREVIEW: 'preview',
  WXPAY: 'wxpay',
  /** Not a kind of page: the app state on which a payment page closes. */
  ACTIVE: 'active',
  CONTRACT_EDIT: 'contractEdit',
  ONCE_PREVIEW: 'ONCE_PREVIEW',
  OUT_LINK: 'OUT_LINK',
} as const;
export type WebViewAction = (typeof WebViewActionEnum)[keyof typeof WebViewActionEnum];

export const SingleImagePreviewTypeEnum = { adv: 'adv', img: 'img' } as const;

export const ShareType = { IMAGE: 1, TEXT: 2, SP: 3, WEB: 4 } as const;
export type ShareType = (typeof ShareType)[keyof typeof ShareType];

export const SharePlatform = {
  NONE: 'NONE',
  WEIXIN: 'WEIXIN',
  WEIXIN_CIRCLE: 'WEIXIN_CIRCLE',
  MSM: 'MSM',
  QRCODE: 'QRCODE',
  HTML: 'HTML',
  SAVE: 'SAVE',
} as const;
export type SharePlatform = (typeof SharePlatform)[keyof typeof SharePlatform];

export const MiniProgramType = { RELEASE: 0, TEST: 1, PREVIEW: 2 } as const;
export type MiniProgramType = (typeof MiniProgramType)[keyof typeof MiniProgramType];

export const ChoosePickerType = {
  DATE: 1,
  LIST_DATA: 2,
  SELECT_BOX: 3,
  SELECT_LIST: 4,
  SELECT_MENU: 5,
} as const;
export type ChoosePickerType = (typeof ChoosePickerType)[keyof typeof ChoosePickerType];

export const FileType = { DOC: 'doc', XLS: 'xls', TXT: 'txt', AUDIO: 'audio', ALL: '' } as const;
export type FileType = (typeof FileType)[keyof typeof FileType];

export const CertificatePhotoType = {
  ID_CARD_FRONT: 7,
  ID_CARD_BACK: 8,
  BUSINESS_LICENSE: 9,
} as const;
export type CertificatePhotoType = (typeof CertificatePhotoType)[keyof typeof CertificatePhotoType];

export const LogType = { INFO: 'info', HTTP: 'http' } as const;
export type LogType = (typeof LogType)[keyof typeof LogType];

/** Kind of mini-program page that the hosted bridge page leads to. */
export const AppletH5TypeEnum = {
  INTERVIEW: 1,
  S_CLIENT: 2,
  STUDENT: 3,
  RESUME: 4,
  MICROSITE: 5,
} as const;

export const ShareRequestLocationEnum = { ARTICLE: 1, DAY_IMAGE: 2, NONE: 'NONE' } as const;

export const OperateStatisticsModuleEnum = {
  RESUME: 1,
  MICROSITE: 2,
  ARTICLE: 3,
  ACTIVITY: 4,
  DAY_IMAGE: 5,
} as const;

export const OperateStatisticsTypeEnum = {
  BROWSE: 1,
  CALL_PHONE: 2,
  DAY_IMAGE: 3,
  LOCK_SERVER_PRODUCT: 4,
  BUY_COMMODITY: 5,
} as const;
