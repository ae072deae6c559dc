import type { Digit, Id, Sent } from '../services/request/sent';

/** What the user's post allows, as a tree of routes. */
export type PermissionNode = Sent<{ tree: { path: string }; children: PermissionNode[] }>;

/** What the company's administrators set, by the numbers that the back end keeps it under. */
export const ConfigItem = {
  launchPicture: 1,
  lostCustomers: 2,
  /** Whose phone stands below a shared résumé: "0" the shop's, "1" that of who shares it. */
  resumePhone: 3,
  articleLink: 4,
  /** 1 while the company takes part in the shared warnings. */
  sharePlan: 5,
} as const;

/** The second item holds a `state`, the others a `value`. */
export type CompanyConfig = Record<number, Sent<{ value: Digit; state: Digit }> | null | undefined>;

export type SharePlanFigures = Sent<{
  companyName: string;
  /** Warnings that the company has shared. */
  allShareCount: number;
  platformTodayAddShareCount: number;
  joinCompanyCount: number;
  allWarningCount: number;
}>;

/** One of the company's collection accounts; a new one has no id yet. */
export type CollectionAccount = Sent<{
  /** 1 Alipay, 2 WeChat, 3 a bank card, 5 one without a code; given by the back end. */
  payType: number;
  payTypeName: string;
  isOpen: Digit;
  qrcode: string;
  qrcodeIsOpen: Digit;
  applyShopList: Id[];
}> & { id?: Id };

/** A level of the workers. The salary is a text, as it was typed. */
export type WorkerLevel = Sent<{ name: string; salary: string }> & { id?: Id };

/** A shop as its form holds it. What else the back end sends goes back with it. */
export type ShopRecord = Sent<{
  shopType: Digit;
  name: string;
  /** For customers: it stands below résumés and on the micro website. */
  tel: string;
  province: string;
  city: string;
  district: string;
  address: string;
  longitude: Digit;
  latitude: Digit;
  themeColor: string;
  auntResumeTemplateId: Id;
  auntResumeTemplateName: string;
  /** Whose phone the micro website shows: 0 the shop's, 1 that of who shares it. */
  miniWebContactPhone: Digit;
  auntCallName: string;
  /** How shared résumés name a worker: 1 in full, 0 by the surname. */
  auntShareResumeName: Digit;
  addTime: number;
  employeeNum: number;
}> & { id?: Id };
