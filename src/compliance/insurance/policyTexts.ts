import { timeTool } from '../../services/publicTool/timeTool';
import { InsuranceConstants } from '../../shared/insurance/InsuranceConstants';
import { invoiceOf } from './policyDocuments';
import { isOldInsurance, type InsuranceOrderRecord } from './records';

const { page, status } = InsuranceConstants;

const unitWords: Record<number, string | undefined> = { 1: '年', 2: '月' };

/** Nothing is said of a number that the back end leaves out. */
export const isKnown = (figure?: number | null) => figure !== undefined && figure !== null;

/** What a list says of a policy: when it was bought, or when it ends. */
export function timeLineOf(policy: InsuranceOrderRecord, pageType: number): string {
  const { title, unitId, addTime, expireDate, expireDays } = policy;
  const plan = ` ${title ?? ''}(${unitWords[Number(unitId)] ?? '天'})`;
  if (pageType === page.insurance_type_all) {
    return `购买时间：${timeTool.YYYY_MM_DD(addTime)}${plan}`;
  }
  const isSoon = pageType === page.insurance_type_expire && isKnown(expireDays);
  const days = isSoon ? `(${expireDays}天后)` : '';
  return `到期时间：${timeTool.YYYY_MM_DD(expireDate)}${days}${plan}`;
}

/** "王桂兰(*0025)" */
export const shortNameOf = (person: {
  insuredName?: string | null;
  insuredNo?: string | null;
}): string => `${person.insuredName ?? ''}(*${(person.insuredNo ?? '').slice(-4)})`;

export const isIssued = ({ insureState }: InsuranceOrderRecord): boolean =>
  Number(insureState) === status.insurance_status_out;

/** What can be done with a policy from the list. */
export function actionsOf(policy: InsuranceOrderRecord, pageType: number) {
  const supported = String(policy.supportAction ?? '');
  const hasEnded = pageType === page.insurance_type_invalid;
  return {
    canAdd: !hasEnded && supported.includes('1'),
    canReplace: !hasEnded && supported.includes('3'),
    /** Adding wins over replacing. */
    changeText: supported.includes('1') ? '加人' : '换人',
    hasPolicy: isIssued(policy),
    hasInvoice: isIssued(policy) && !isOldInsurance(policy.dockCompany) && !!invoiceOf(policy),
  };
}
