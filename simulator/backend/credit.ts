/*
 * Sells and answers credit reports in the simulated back end. Orders from a free pack, from
 * credits or from a paid sale go through one function, which stores them at the front of a list.
 * Queries look in that list first and fall back to a report derived from a worker's id, so a
 * worker gets the same findings again. The stored order counts how often it was queried, and its
 * checks stay empty on the first query.
 */
import { CheckItem, CheckResult, type CreditReport } from '../../src/shared/credit/records';
import { timeTool } from '../../src/services/publicTool/timeTool';
import { aunts } from './aunts';
import { newNumber, stored, type Database } from './database';
import { ApiFailure, type ApiCall, type Handlers } from './handlers';
import { resourcePacks } from './payment';
import { workers, type Worker } from './people';
import type { Sale } from './resourceOrders';
import { pageOf } from './rows';
import { changeCredits, creditsOf } from './signIn';
import { dayAt } from './sample';

const itemNames: Record<number, string> = {
  [CheckItem.identity]: '身份信息',
  [CheckItem.dishonesty]: '失信信息',
  [CheckItem.lawsuit]: '涉诉信息',
  [CheckItem.badRecord]: '不良记录',
  [CheckItem.mobile]: '手机信息',
};
const basicItems = [CheckItem.identity, CheckItem.dishonesty];
const advancedItems = [...basicItems, CheckItem.lawsuit, CheckItem.badRecord];

interface Person {
  name?: string;
  cardNo?: string;
  mobile?: string;
}

interface Bought extends Person {
  code: string;
  isPaid: boolean;
  isAdvanced: boolean;
  time: number;
  /** How often it was asked for: the checks take their time. */
  asked: number;
}

/** Reports that were ordered here, newest first. */
const bought = stored<Bought[]>(() => []);

const POINTS = 10;

/**
 * Judges by the last character but one, so a test can choose the outcome: numbers ending in 3X or
 * 71 are not clean, one ending in 13 is. A missing number counts as clean.
 */
const isClean = (cardNo = '') => !/[37]$/.test(cardNo.slice(0, -1));

const itemsOf = (itemIds: number[], time: string, judge: (itemId: number) => number) =>
  itemIds.map((itemId) => {
    const checkResult = judge(itemId);
    return {
      itemId,
      addTime: time,
      commonBo: {
        checkResult,
        des: checkResult === CheckResult.failed ? '与官方记录不符，请核实' : '',
        contentList:
          checkResult === CheckResult.failed && itemId === CheckItem.dishonesty
            ? ['（2023）浙 0106 执 1234 号 已结案']
            : [],
      },
    };
  });

const shared = (name: string | undefined, cardNo: string | undefined, itemIds: number[]) => ({
  payState: 1,
  itemVoList: itemIds.map((id) => ({ id, name: itemNames[id]! })),
  personBean: { name: name ?? '', cardNo: cardNo ?? '' },
});

/** The report that a worker came with; every fifth has none yet. */
function earlierReport({ id, identity, auntHeadPhoto }: Worker): CreditReport | null {
  if (id % 5 === 0) return null;
  const itemIds = advancedItems.concat(CheckItem.mobile as never);
  // With five items the index equals the remainder that chose this branch: worker 8 leaves 3, and
  // index 3 is badRecord.
  const failed = id % 5 === 3 ? itemIds[id % itemIds.length] : undefined;
  // Spreads the dates by id, from -30 to -89 days: worker 62 gets -32.
  const time = timeTool.YYYY_MM_DD_HH_mm_ss(dayAt(-30 - (id % 60), '10:24'));
  const judge = (itemId: number) => (itemId === failed ? CheckResult.failed : CheckResult.passed);
  // A remainder of 2, as for worker 7, drops the identity result while itemVoList still names that
  // item.
  const shown = itemIds.filter((itemId) => itemId !== CheckItem.identity || id % 5 !== 2);
  return {
    ...shared(identity.name, identity.idcard ?? '', itemIds),
    code: `R${id}`,
    photoUrl: auntHeadPhoto,
    addTime: time,
    blacklistCount: id % 5 === 3 ? 2 : 0,
    result: failed ? 2 : 1,
    apiBillPoList: itemsOf(shown, time, judge),
  };
}

/**
 * The first query raises asked to 1, which is not above this limit, so the results come with the
 * second.
 */
const FIRST_ASKS = 1;

/**
 * Builds the answer afresh from the stored order. Lists pass false for isAsked, so that paging
 * through them does not bring a report closer to ready.
 */
function reportOf(db: Database, report: Bought, isAsked = true): CreditReport {
  const { code, name, cardNo, isPaid, isAdvanced, time } = report;
  if (isAsked) report.asked += 1;
  const addTime = timeTool.YYYY_MM_DD_HH_mm_ss(time);
  const itemIds = isAdvanced ? advancedItems : basicItems;
  const isReady = isPaid && report.asked > FIRST_ASKS;
  // Both levels contain the dishonesty item, the one that can fail here, so a basic report shows
  // it too.
  const judge = (itemId: number) =>
    itemId === CheckItem.dishonesty && !isClean(cardNo) ? CheckResult.failed : CheckResult.passed;
  return {
    ...shared(name, cardNo, itemIds),
    code,
    payState: isPaid ? 1 : 0,
    photoUrl: aunts(db).find(({ identity }) => identity.idcard === cardNo)?.auntHeadPhoto ?? '',
    addTime,
    blacklistCount: 0,
    result: isClean(cardNo) ? 1 : 2,
    apiBillPoList: isReady ? itemsOf(itemIds, addTime, judge) : [],
  };
}

/**
 * Throws before it takes a number or stores a row, so a refused order leaves no trace in the list.
 * The given fields are spread last and win over the defaults, which is how a sale sets isAdvanced.
 */
function order({ db }: ApiCall, person: Person, fields: Partial<Bought> = {}): Bought {
  const { name, cardNo, mobile } = person;
  if (!cardNo) throw new ApiFailure('身份证号码不能为空');
  const report = {
    name,
    cardNo,
    mobile,
    code: `R${newNumber(db)}`,
    isPaid: true,
    isAdvanced: false,
    time: Date.now(),
    asked: 0,
    ...fields,
  };
  // At the front, because find then meets the latest order when a card number was ordered twice.
  bought(db).unshift(report);
  return report;
}

const answer = ({ code }: Bought) => ({ payState: 1, code });

const allReports = (db: Database) => [
  ...bought(db)
    .filter(({ isPaid }) => isPaid)
    .map((report) => ({ ...reportOf(db, report, false), phone: report.mobile })),
  ...workers(db).flatMap((worker) => {
    const report = earlierReport(worker);
    return report ? [{ ...report, phone: worker.phone }] : [];
  }),
];

const PRICE = 500;

export const sellReport: Sale = (call) =>
  call.body.productId === 'CX4'
    ? {
        title: '信用查询高级版',
        payCash: PRICE,
        // The report is ordered inside this callback, not when the sale is offered.
        onPaid: () => void order(call, call.body.personReportCreateForm, { isAdvanced: true }),
      }
    : undefined;

export const credit: Handlers = {
  '/b/report/queryCreditByIdCard': ({ db, body }) => {
    const ordered = bought(db).find(({ cardNo }) => cardNo === body.idCard);
    if (ordered) return reportOf(db, ordered);
    const worker = aunts(db).find(({ identity }) => identity.idcard === body.idCard);
    return worker ? earlierReport(worker) : null;
  },
  '/b/report/query': ({ db, body }) => {
    const ordered = bought(db).find(({ code }) => code === body.code);
    if (ordered) return reportOf(db, ordered);
    // Reached for codes that no order has, such as R12 of worker 12. Worker 10 has no report, so
    // R10 ends in the failure.
    const report = allReports(db).find(({ code }) => code === body.code);
    if (!report) throw new ApiFailure('报告不存在');
    return report;
  },
  '/b/report/queryGroupAndAvailableNum': () => [{ groupId: 5 }, { groupId: 4 }],
  '/b/report/queryPageList': ({ db, body }) => {
    // A missing or empty criterion lets every row through; a name may match in part, a phone must
    // be equal.
    const { likeParam, absoluteParam } = body;
    return pageOf(
      allReports(db).filter(
        ({ personBean, phone }) =>
          (!likeParam?.name || personBean?.name?.includes(likeParam.name)) &&
          (!absoluteParam?.phone || phone === absoluteParam.phone),
      ),
      body,
    );
  },
  '/b/report/create': (call) => {
    const packs = resourcePacks(call.db);
    const left = packs.get('CX5') ?? 0;
    if (!left) throw new ApiFailure('免费查询次数已用完');
    packs.set('CX5', left - 1);
    return answer(order(call, call.body));
  },
  '/b/report/integralExchange': (call) => {
    if (creditsOf(call.db) < POINTS) throw new ApiFailure('积分不足');
    changeCredits(call.db, call.user, -POINTS, '查询信用报告');
    return answer(order(call, call.body));
  },
};
