import { yuanOf } from '../../src/services/values/money';
import type { PlatformBookkeepRecord } from '../../src/settings/account/records';
import { newNumber, stored, type Database } from './database';
import { ApiFailure } from './handlers';
import { dayAt, pick } from './sample';

/** The company's account on the platform, and its movements. */

/** What the company holds on its platform account, in fen. */
export const platformAccount = stored(() => ({
  balance: 1234500,
  unSettleAmount: 32800,
  inAmount: 2867300,
  outAmount: 1632800,
}));

export type PlatformEntry = PlatformBookkeepRecord & { id: number };

const movements = [
  [1, 19990, '客户支付订单', '线上保洁订单'],
  [2, 1200, '', '购买短信套餐'],
  [1, 88000, '合同中介费', '合同付款'],
  [2, 50000, '提现到支付宝', '提现'],
] as const;

export const platformEntries = stored<PlatformEntry[]>((db) => {
  let left = platformAccount(db).balance;
  return Array.from({ length: 34 }, (_, index) => {
    const [inOutType, amount, remark, title] = pick(movements, index);
    // One that the account has been overdrawn by.
    const balance = index === 33 ? -3500 : left;
    left -= inOutType === 1 ? amount : -amount;
    return {
      id: 61000 + index,
      addTime: dayAt(-1 - index * 4, '16:05'),
      inOutType,
      money: yuanOf(amount, 2),
      balance: yuanOf(balance, 2),
      remark,
      title,
    };
  });
});

/** Nothing leaves the account without a line in its book. */
export function payFromPlatform(db: Database, amount: number, title: string, remark = ''): void {
  const account = platformAccount(db);
  const entries = platformEntries(db);
  if (amount > account.balance) throw new ApiFailure('账户余额不足，请充值');
  account.balance -= amount;
  entries.push({
    id: newNumber(db),
    addTime: Date.now(),
    inOutType: 2,
    money: yuanOf(amount, 2),
    balance: yuanOf(account.balance, 2),
    remark,
    title,
  });
}
