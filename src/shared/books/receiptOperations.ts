import { isNumber } from '../../services/values/checks';
import { readSum } from '../../services/values/typedNumber';
import { CUSTOMER, PAID, RECEIVED, WORKER, type PayAccount } from './books';

/** What the bookkeeping form records. */
export enum ReceiptAddOperation {
  /** The form is closed. */
  none = -1,
  in_clue = 0,
  out_clue = 1,
  /** Paid to the worker: what comes in is hers. */
  in_anut = 2,
  out_anut = 3,
}

export interface ReceiptOperation {
  title: string;
  inOutType: number;
  userType: number;
  /** The usual kinds; the first is chosen at the start. */
  items: readonly [string, ...string[]];
}

export const receiptOperations: Record<
  Exclude<ReceiptAddOperation, ReceiptAddOperation.none>,
  ReceiptOperation
> = {
  [ReceiptAddOperation.in_clue]: {
    title: '客户真实缴费记账',
    inOutType: RECEIVED,
    userType: CUSTOMER,
    items: ['中介费', '阿姨工资', '小时工', '代收工资', '保险费', '合同尾款'],
  },
  [ReceiptAddOperation.out_clue]: {
    title: '给客户支出',
    inOutType: PAID,
    userType: CUSTOMER,
    items: ['退费', '代发阿姨工资', '扣除上户费', '返还给客户'],
  },
  [ReceiptAddOperation.in_anut]: {
    title: '家政员的支出记账',
    inOutType: PAID,
    userType: WORKER,
    items: ['注册费', '培训费', '体检费', '发放工资'],
  },
  [ReceiptAddOperation.out_anut]: {
    title: '家政员的收入记账',
    inOutType: RECEIVED,
    userType: WORKER,
    items: ['注册费', '上户费', '住宿费', '保险费'],
  },
};

export interface TypedReceipt {
  item: string;
  account?: PayAccount;
  amount: string;
  remark: string;
}

/** The first thing that keeps a typed receipt from being saved. */
export function refusalOf({ item, account, amount }: TypedReceipt, inOutType: number) {
  const word = inOutType === RECEIVED ? '收' : '付';
  if (!item.trim()) return `请选择${word}款类型`;
  if (!account) return `请选择${word}款方式`;
  if (!amount) return `请输入${word}款金额`;
  if (readSum(amount) !== 'unreadable') return undefined;
  return isNumber(amount) ? '输入金额错误,最多输入2位小数' : '输入的金额应为数字';
}
