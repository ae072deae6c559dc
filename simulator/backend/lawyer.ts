/*
 * Keeps the balance of lawyer consultations and at most one open call. A paid order raises the
 * balance, binding a phone spends one consultation and opens the call, and cancelling starts a
 * review. Once the review time has passed, the next query closes the call and gives the
 * consultation back. Changes to the balance go through `move`, which also writes the record that
 * the list shows.
 */
import type { LawyerCall, QuotaRecord } from '../../src/compliance/legal-advice/records';
import { company } from './company';
import { newNumber, stored, type Database } from './database';
import { ApiFailure, type Handlers } from './handlers';
import type { Sale } from './resourceOrders';
import { newestFirst, pageOf } from './rows';
import { pastTime, samplePicture } from './sample';

/** The company's lawyer, who is phoned on a bought number of consultations. */

const PRODUCT = 'lawyer-consultation-1';
/**
 * In whole units of money, while `payCash` counts hundredths: 4 consultations cost 4 * 200 * 100 =
 * 80000.
 */
const PRICE = 200;
const LAWYER = 810001;

const MINUTE = 60_000;
const CALL_TIME = 30 * MINUTE;
/** The real review takes some hours. */
const REVIEW_TIME = MINUTE;

/**
 * `reviewedAt` is absent until the call is cancelled; it is the moment at which the review counts
 * as finished.
 */
const advice = stored(() => ({
  num: 3,
  call: undefined as (LawyerCall & { reviewedAt?: number }) | undefined,
}));

/**
 * Repeated in turn over the sample records, so the seventh record has type 1 again. The opening
 * balance is set on its own and is not the sum of these records.
 */
const types = [1, 2, 2, 3, 2, 4];

const quotaRecords = stored<QuotaRecord[]>(() =>
  Array.from({ length: 45 }, (_, index) => {
    const type = types[index % types.length]!;
    return {
      flowId: 811001 + index,
      type,
      num: type === 1 ? 4 : 1,
      addTime: pastTime(index, '10:24'),
    };
  }),
);

/**
 * `num` is passed as a positive amount and the type gives the direction: 2 takes away, any other
 * type adds. Balance and record change together here, so that neither is updated without the
 * other.
 */
function move(db: Database, type: number, num: number): void {
  advice(db).num += type === 2 ? -num : num;
  quotaRecords(db).push({ flowId: newNumber(db), type, num, addTime: Date.now() });
}

/** The order of further consultations, when those are what is bought. */
export const sellConsultations: Sale = ({ db, body }) => {
  // Undefined tells the caller that the order is for some other product.
  if (body.productId !== PRODUCT) return undefined;
  const count = Number(body.buyNum);
  return {
    payCash: count * PRICE * 100,
    title: `法律咨询${count}次`,
    buyerUserName: company(db).name,
    // The balance stays as it is until this callback runs; creating the order alone credits
    // nothing.
    onPaid: () => move(db, 1, count),
  };
};

export const lawyer: Handlers = {
  '/b/lawyer/query': ({ db, user }) => {
    const held = advice(db);
    // No timer ends a review; it is settled when somebody queries. Clearing the call before the
    // refund means that a second query finds nothing to refund again.
    if (held.call?.reviewedAt && held.call.reviewedAt < Date.now()) {
      held.call = undefined;
      move(db, 3, 1);
    }
    return {
      num: held.num,
      price: PRICE,
      minBuyNum: 4,
      selfPhone: user.phone,
      lawyerList: [
        {
          id: LAWYER,
          name: '徐文清律师',
          headPhoto: samplePicture('man-91.jpg'),
          description:
            '执业十六年，长期为家政、养老和物业企业提供法律服务，熟悉用工关系、服务合同、意外伤害赔偿等民商事纠纷的处理。',
          call: held.call ?? null,
        },
      ],
    };
  },
  '/b/lawyer/bind': ({ db, body }) => {
    // All three refusals come before `move`, so a rejected request neither spends a consultation
    // nor leaves a record.
    const held = advice(db);
    if (held.call) throw new ApiFailure('已有进行中的咨询');
    if (held.num <= 0) throw new ApiFailure('可用咨询次数不足');
    if (!body.phone) throw new ApiFailure('请先绑定手机号');
    move(db, 2, 1);
    held.call = {
      id: newNumber(db),
      state: 1,
      cancelState: 0,
      endTime: Date.now() + CALL_TIME,
      privacyPhone: '17000000000',
    };
    return null;
  },
  '/b/lawyer/cancel': ({ db, body }) => {
    const { call } = advice(db);
    // Ids are compared as text, so a number and its written form match.
    if (!call || String(call.id) !== String(body.id)) throw new ApiFailure('该咨询已结束');
    // The call stays open during the review and still blocks a new one.
    Object.assign(call, { cancelState: 1, reviewedAt: Date.now() + REVIEW_TIME });
    return null;
  },
  '/b/lawyer/recordList': ({ db, body }) =>
    pageOf(quotaRecords(db), { sortInfos: newestFirst, ...body }),
};
