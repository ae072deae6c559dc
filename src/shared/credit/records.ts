import { isSame } from '../../services/values/isSame';
import type { Sent } from '../../services/request/sent';

/** What a report checks. The back end sends no list of blacklists: the module adds that item. */
export const CheckItem = {
  badRecord: 4,
  lawsuit: 5,
  dishonesty: 6,
  identity: 9,
  mobile: 10,
  blacklist: 11,
} as const;

export const CheckResult = { notRun: 0, passed: 1, failed: 2, nothing: 3 } as const;

export type CreditReportItem = Sent<{
  itemId: number;
  addTime: string;
  commonBo: { checkResult: number; des: string; contentList: string[] };
  blacklistCount: number;
}>;

export type CreditReport = Sent<{
  code: string;
  /** 1 once it is paid for. Its items come later. */
  payState: number;
  apiBillPoList: CreditReportItem[];
  /** Names of the items. */
  itemVoList: { id: number; name: string }[];
  personBean: { name: string; cardNo: string };
  photoUrl: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  addTime: string;
  /** Companies that have the worker on their blacklist. */
  blacklistCount: number;
  /** 1 when all is well; only in the list of reports. */
  result: number;
}>;

export const hasPassed = ({ commonBo }: CreditReportItem) =>
  isSame(commonBo?.checkResult, CheckResult.passed);

export const isPaid = (report: CreditReport | null | undefined): report is CreditReport =>
  !!Number(report?.payState);

export const hasItems = (report: CreditReport | null | undefined) =>
  !!report?.apiBillPoList?.length;
