import { isMobile } from '../../services/values/checks';
import type { Id } from '../../services/request/sent';
import { readSum } from '../../services/values/typedNumber';
import { PAID, RECEIVED, type PayAccount } from '../../shared/books/books';
import { queryAuntByPhone, queryClueByPhone } from './api';
import { ReceiptPaymentType } from './ReceiptPaymentType';

const { RECEIPT_AUNT_MONEY, PAYMENT_AUNT_MONEY, RECEIPT_CLUE_MONEY, PAYMENT_CLUE_MONEY } =
  ReceiptPaymentType;

export type Operation = typeof RECEIVED | typeof PAID;

/** What the screen says of money received, and of money paid. */
export const operations = {
  [RECEIVED]: {
    word: '收款',
    verb: '收钱',
    workerKinds: RECEIPT_AUNT_MONEY,
    clientKinds: RECEIPT_CLUE_MONEY,
  },
  [PAID]: {
    word: '付款',
    verb: '付钱',
    workerKinds: PAYMENT_AUNT_MONEY,
    clientKinds: PAYMENT_CLUE_MONEY,
  },
};

/** Whom the money concerns. */
export interface Party {
  phone: string;
  name: string;
  /** Empty for somebody without a record. */
  userId: Id;
  /** Name and id have been looked up for the phone. */
  isKnown?: boolean;
}

export const nobody: Party = { phone: '', name: '', userId: '' };

/** One entry of the books as it is typed. */
export interface Entry {
  isWorker: boolean;
  kind: string;
  amount: string;
  party: Party;
  account?: PayAccount;
  remark: string;
}

export const emptyEntry: Entry = {
  isWorker: true,
  kind: '',
  amount: '',
  party: nobody,
  remark: '',
};

export async function lookUp(phone: string, isWorker: boolean): Promise<Party> {
  if (isWorker) {
    const aunt = await queryAuntByPhone(phone);
    return { phone, name: aunt?.identity?.name ?? '', userId: aunt?.id ?? '', isKnown: true };
  }
  const { customerName, customerId } = (await queryClueByPhone(phone)) ?? {};
  return { phone, name: customerName ?? '', userId: customerId ?? '', isKnown: true };
}

/** The first thing that keeps an entry from being booked. */
export function refusalOf(
  { isWorker, kind, amount, party, account }: Entry,
  operation: Operation,
  isOfWorkOrder: boolean,
): string | undefined {
  const { word } = operations[operation];
  if (!kind) return `请选择${word}类型！`;
  if (!readSum(amount)) return `${word}金额不能为0或为空！`;
  if (!party.phone) {
    if (!isOfWorkOrder) return '手机号不能为空!';
    if (!isWorker) return `客户${party.name && `[${party.name}]`}未填写手机号码，无法记账`;
    return party.name
      ? `家政员[${party.name}]未填写手机号码，请重新选择其他家政员`
      : '请选择家政员';
  }
  if (!isMobile(party.phone)) return '手机号格式不正确!';
  return account ? undefined : `请选择${word}账户!`;
}
