/*
 * Sums income and expenses for the shop's book and the platform account, and carries out
 * withdrawals from the latter. `totalOf` serves both books, after platform money has been
 * converted to hundredths. A withdrawal takes two requests: the first stores a code for the
 * administrator's phone in the list shared with the login code, and the second must present that
 * code before money is paid out.
 */
import { isSame } from '../../src/services/values/isSame';
import { employees } from './company';
import { newNumber, type Database } from './database';
import { ApiFailure, type Handlers } from './handlers';
import { checkCode, sentCodes } from './login';
import {
  payFromPlatform,
  platformAccount,
  platformEntries,
  type PlatformEntry,
} from './platformBook';
import { listing, matching, type Filters } from './rows';
import { bookEntries } from './shopBook';

/** Totals of the shop's book, and the company's account on the platform. */

const phoneOfAdministrator = (db: Database) =>
  employees(db).find(({ adminFlag }) => isSame(adminFlag, 1))!.phone;

/** What the administrator's code proves. */
const WITHDRAWAL = -2;
const rule = { minCash: 1000, perDayMaxAmount4company: 500000, perDayMaxTimes: 3 };

/**
 * Request parameters on the left, the row fields they are matched against on the right; both ends
 * of the period look at `addTime`.
 */
const inPeriod = { minAddTime: 'addTime', maxAddTime: 'addTime', inOutType: 'inOutType' } as const;
const platformFilters: Filters<PlatformEntry> = inPeriod;

/**
 * The direction may arrive as number or text, which is why it is compared through `isSame`.
 */
interface Movement {
  inOutType?: number | string | null;
  amount: number;
}

/**
 * Type 1 is income and 2 is expense; a row with another type enters neither sum. Income of 500 and
 * 100 with an expense of 200 gives 600, 200 and 400. No rows give zeros.
 */
function totalOf(entries: Movement[]) {
  const sum = (type: number) =>
    entries.reduce(
      (total, { inOutType, amount }) => total + (isSame(inOutType, type) ? amount : 0),
      0,
    );
  const [inAmount, outAmount] = [sum(1), sum(2)];
  return { inAmount, outAmount, allAmount: inAmount - outAmount };
}

export const ledger: Handlers = {
  '/b/shopbookkeep/queryStatisticAll': ({ db }) => totalOf(bookEntries(db)),
  '/b/shopbookkeep/queryStatisticList': (call) => {
    // Filtering comes before grouping, so a payment type without entries in the period gets no
    // row.
    const entries = matching(bookEntries(call.db), inPeriod, call);
    return [...new Set(entries.map(({ payTypeName }) => payTypeName))].map((name) => ({
      payTypeName: name,
      ...totalOf(entries.filter(({ payTypeName }) => payTypeName === name)),
    }));
  },
  '/b/shopbookkeep/queryInOutType': (call) => [
    ...new Set(
      matching(
        bookEntries(call.db),
        { inOutType: (wanted, row) => !wanted || isSame(wanted, row.inOutType) },
        call,
      ).flatMap(({ itemName }) => itemName ?? []),
    ),
  ],

  '/b/acct/queryPlatformBookKeepList': listing(platformEntries, platformFilters),
  '/b/acct/queryStatisticsCount': (call) => {
    // Rounding removes floating-point residue: 19.99 * 100 is slightly below 1999 and becomes
    // 1999.
    const { inAmount, outAmount } = totalOf(
      matching(platformEntries(call.db), platformFilters, call).map(({ inOutType, money }) => ({
        inOutType,
        amount: Math.round(Number(money) * 100),
      })),
    );
    // The two sums follow the request's filters, but the balance is the account's present one.
    return {
      inMoney: inAmount,
      payMoney: outAmount,
      balance: platformAccount(call.db).balance,
    };
  },

  '/b/acct/queryWithdrawRule': () => rule,
  '/b/acct/withdrawApply': ({ db }) => {
    // The remainder keeps the code at six digits, from 100000 to 999999. The purpose is stored as
    // text because `checkCode` compares it so.
    sentCodes(db).push({
      phone: phoneOfAdministrator(db),
      behaviour: String(WITHDRAWAL),
      code: String(100000 + (newNumber(db) % 900000)),
      time: Date.now(),
    });
    return null;
  },
  '/b/acct/alipayPlatformWithdraw': ({ db, body }) => {
    // Throws on a wrong or expired code, so it has to stay ahead of the payment.
    checkCode(db, phoneOfAdministrator(db), WITHDRAWAL, body.verifyCode);
    const amount = Math.round(Number(body.cash) * 100);
    // Written as a negation so that NaN, from a sum that is not a number, is refused along with
    // zero and negative amounts.
    if (!(amount > 0)) throw new ApiFailure('提现金额不正确');
    payFromPlatform(db, amount, '提现', `提现到支付宝 ${body.alipayAccount}`);
    return null;
  },
};
