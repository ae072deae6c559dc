/*
 * Turns a contract into labelled texts, ready to be drawn as rows. `termsOf` puts the period
 * first, then the pay, which depends on the kind of contract, then the optional terms and at last
 * the custom ones. Optional terms are built as lists of one or none and spread, so a missing one
 * leaves no gap.
 */
import { getAuntCallName } from '../../services/login/auntCallName';
import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import { timeTool } from '../../services/publicTool/timeTool';
import type { SentText } from '../../services/request/sent';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { isMaternityCare } from '../../shared/contract/isMaternityCare';
import { periodText } from '../../shared/contract/periodText';
import type { ContractRecord } from '../../shared/contract/records';

export interface Term {
  label: string;
  value: string;
  /** What the sum is for. */
  explanation?: { title: string; desc: string };
}

/**
 * Found by `liveIn`: 0 and 1 give these texts, another number such as 2 gives 均可, and a missing
 * value leaves the term out.
 */
const lodgings = ['不提供住宿', '提供住宿'];

/**
 * Sums come in fen: 350 becomes 3.5元. An agreed 0 stays 0元, and only a missing or empty sum
 * becomes -元.
 */
const sum = (fen: number | '' | null | undefined) =>
  fen == null || fen === '' ? '-元' : `${yuanOf(fen)}元`;

/**
 * Leaves out a term that is missing, empty or 0. `text` is worked out before the value is tested,
 * so whatever formats it must bear a missing value: an empty deposit first becomes -元 and is then
 * dropped.
 */
const whenGiven = (label: string, value: SentText | undefined, text = String(value)): Term[] =>
  value && !isSame(value, 0) ? [{ label, value: text }] : [];

/**
 * Maternity care has one total, where a missing sum reads 0元, and neither salary nor working days.
 */
function payTerms(contract: ContractRecord, addType: number): Term[] {
  if (isMaternityCare(contract))
    return [{ label: '合同金额', value: sum(contract.contractMoney ?? 0) }];
  const { customerMidFee, auntSalary, workDay } = contract;
  const worker = getAuntCallName();
  const fee = {
    label: '客户服务费(元)',
    value: sum(customerMidFee),
    explanation: {
      title: '客户服务费',
      desc: `帮助客户找${worker}时，客户需要支付的费用，育儿嫂保姆等岗位一般月工资的30-100%，月嫂岗位的话，一般不用填写，是直接默认合同金额的20-30%。`,
    },
  };
  const salary = {
    label: `${worker}工资(元/月)`,
    value: sum(auntSalary),
    explanation: {
      title: `${worker}工资`,
      desc: `${worker}每个月的工资标准，如果是首月代开工资，需要同时添加客户服务费和${worker}工资两项。`,
    },
  };
  // A contract of type `clue` lists the fee even at 0, others only when there is one. Salary and
  // working days are listed in either case, with a dash when missing.
  return [
    ...(addType === AddContractTypeEnum.clue || customerMidFee ? [fee] : []),
    salary,
    { label: '月工作天数', value: workDay ? String(workDay) : '-天' },
  ];
}

/** What customer, worker and company agree on, as the signed contract says it. */
export function termsOf(contract: ContractRecord, addType: number): Term[] {
  // The sums among these are in fen as well, and go through `sum` before they are shown.
  const { liveIn, grentSalaryDay, deposit, balancePayment, dueTime, sideAgreement } = contract;
  return [
    { label: '合同期限', value: periodText(contract) },
    ...payTerms(contract, addType),
    ...(liveIn == null ? [] : [{ label: '住宿情况', value: lodgings[liveIn] ?? '均可' }]),
    ...whenGiven('工资发放日', grentSalaryDay),
    ...whenGiven('定金', deposit, sum(deposit)),
    ...whenGiven('尾款', balancePayment, sum(balancePayment)),
    ...whenGiven('预产期', dueTime, timeTool.YYYY_MM_DD(dueTime)),
    ...whenGiven('自定义条款', sideAgreement),
    ...(contract.customContentList ?? []).map(({ title, content }) => ({
      label: title ?? '',
      value: content ?? '',
    })),
  ];
}

/** What only the shop reads. */
export const privateTermsOf = ({ auntMidFee, remark }: ContractRecord): Term[] => [
  ...whenGiven('家政服务费', auntMidFee, sum(auntMidFee)),
  ...whenGiven('备注', remark),
];
