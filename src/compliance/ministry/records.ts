import type { Id, Sent } from '../../services/request/sent';
import type { AuntRecord } from '../../shared/worker/records';

/** How far the company has come with the ministry's platform. */
export type MinistryBusinessInfo = Sent<{
  /** 1 once the company's ministry account is synced. */
  businessState: number;
  /** 0 while the company has no application on the platform, 1 once it is created. */
  businessAppState: number;
  /** The legal person's: the codes go there. */
  phone: string;
  companyName: string;
  creditCode: string;
  legalName: string;
  legalIdcard: string;
  email: string;
  /** Workers by how their report stands. */
  successReportCount: number;
  waitingReportCount: number;
  unReportCount: number;
  failureReportCount: number;
  /** Workers of whom the platform has given credit information. */
  obtainCreditCount: number;
}>;

/** What the back end offers to do next. Without an action there is no offer. */
export type TaskOffer = Sent<{
  msg: string;
  buttonText: string;
  /** "goBind" */
  buttonAction: string;
}>;

/** How a task stands that the back end carries out on the platform. */
export type MinistryTaskResult = TaskOffer &
  Sent<{
    /** 0 runs, 1 done, -1 and -2 failed. */
    code: number;
  }>;

export interface Region {
  province: string;
  city: string;
  district: string;
}

/** With what a company is entered on the platform. */
export interface Registration extends Region {
  companyName?: string | null;
  creditCode?: string | null;
  legalName?: string | null;
  legalIdcard?: string | null;
  /** Who can recover the ministry's password. */
  name?: string | null;
  idcard?: string | null;
  idcardBeginDate: string;
  /** 0 has no end. */
  idcardYears: number;
  email: string;
  verificationCode: string;
  phone?: string | null;
  /** Of the task that sent the code. */
  codeKey: string;
}

export interface Binding extends Region {
  userName: string;
  passWord: string;
}

export interface MinistryAccount {
  businessUsername: string;
  businessPassword: string;
}

/** How the report of a worker stands. */
export const MinistrySyncState = { none: 0, running: 1, done: 2, failed: 3 } as const;
export type MinistrySyncState = (typeof MinistrySyncState)[keyof typeof MinistrySyncState];

export type ReportedAunt = AuntRecord & {
  id?: Id;
  businessItem?: Sent<{
    state: number;
    /** Why the last sync failed. */
    syncErrorMsg: string;
  }> | null;
};
