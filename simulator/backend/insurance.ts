/*
 * Simulates the sale and upkeep of insurance policies. A purchase finds the plan by the id of its
 * term, stores a policy that is not yet in force and adds an order whose payment puts it in force.
 * Later changes add people or mark them as gone, and most of them leave a line in the policy's
 * log. Lists, counts and details are worked out from the stored policies by `recordOf` for each
 * request, so remaining days and totals need no upkeep.
 */
import { dayjs } from '../../src/services/values/dates';
import { isSame } from '../../src/services/values/isSame';
import type {
  InsuranceOrderRecord,
  InsuredEntry,
  PolicyPerson,
} from '../../src/compliance/insurance/records';
import { company, employees } from './company';
import { newId, newNumber, stored, type Database } from './database';
import { ApiFailure, type ApiCall, type Handlers } from './handlers';
import { addOrder } from './order';
import { workers } from './people';
import { matching, pageOf, type Filters } from './rows';
import { DAY, dayAt, pick, samplePicture } from './sample';

/** One store behind plans, purchases, policies and what is known of a worker's insurance. */

interface PlanRow {
  id: string;
  name: string;
  introduce: string;
  dockCompany: number;
  payType: number;
  /**
   * Handed to the form as part of requireForm.
   */
  multiple: boolean;
  insurer: string;
  /** Unit and price in fen. */
  terms: [number, number][];
}

// One for each way of paying: the insurer's page outside, the payment screen, the customer service.
const plans: PlanRow[] = [
  {
    id: '501',
    name: '家政综合险',
    introduce: '意外医疗与第三者责任',
    dockCompany: 5,
    payType: 1,
    multiple: true,
    insurer: '样例财产保险',
    terms: [
      [1, 12800],
      [2, 1550],
      [50, 2550],
    ],
  },
  {
    id: '502',
    name: '雇主责任险',
    introduce: '工伤赔偿最高 50 万',
    dockCompany: 1,
    payType: 1,
    multiple: false,
    insurer: '示例人寿保险',
    terms: [
      [1, 9800],
      [50, 1990],
      [51, 2990],
    ],
  },
  {
    id: '503',
    name: '月嫂专属险',
    introduce: '新生儿照护责任',
    dockCompany: 1,
    payType: 0,
    multiple: true,
    insurer: '示例人寿保险',
    terms: [
      [50, 4500],
      [51, 6200],
    ],
  },
];

/**
 * Joins plan and unit without a separator: plan 501 with unit 50 becomes '50150'. With plan ids of
 * equal length, no two terms can share an id.
 */
const termId = (planId: string, unitId: number) => `${planId}${unitId}`;
/**
 * Days of cover by unit id. A unit offered in a plan's terms must have an entry here, or the end
 * of the policy cannot be worked out.
 */
const daysOf: Record<number, number> = { 1: 365, 2: 30, 5: 1, 50: 26, 51: 42, 52: 7 };

type Insured = NonNullable<InsuranceOrderRecord['inInsuredUserList']>;

/** A policy as it is kept: what the answers count is made of it. */
interface Policy {
  /**
   * The key by which `policyOf` finds the policy.
   */
  orderNo: string;
  plan: PlanRow;
  unitId: number;
  /**
   * Fen for one person; the total is this times `paidFor`.
   */
  price: number;
  /** For so many the company has paid: one who takes another's place costs nothing. */
  paidFor: number;
  addTime: number;
  buyerName: string;
  /**
   * Both dates are in milliseconds. The policy has ended as soon as the clock reaches expireDate.
   */
  effectDate: number;
  expireDate: number;
  /**
   * 1 once the policy is issued. Before that it insures nobody and has neither invoice nor
   * document.
   */
  insureState: number;
  supportAction: number | string;
  /**
   * People who leave stay in the list with state 0, which keeps the record of who was insured.
   */
  people: (PolicyPerson & { photo: string })[];
  /**
   * Newest entry first, as `note` puts new ones at the front.
   */
  log: { flowId: string; bizAction: string; addTime: number; userName: string }[];
}

/**
 * The index becomes the goodsNo by which a person is later replaced or removed, so it must be
 * unique within a policy. The photo is found through the identity number, with a sample picture
 * for people who are not among the workers.
 */
const person = (
  db: Database,
  index: number,
  { insuredName, insuredNo }: PolicyPerson,
  state = 1,
) => ({
  goodsNo: `G${index}`,
  insuredName,
  insuredNo,
  state,
  photo:
    workers(db).find(({ identity }) => identity.idcard === insuredNo)?.auntHeadPhoto ??
    samplePicture('woman-1.png'),
});

const supported: (number | string)[] = ['13', 3, 1];

/**
 * Gives the first worker three policies and the others none, one or two by the remainder of their
 * position by 3: worker 3 has none, worker 4 one, worker 5 two.
 */
const policies = stored<Policy[]>((db) =>
  workers(db).flatMap((worker, at) =>
    [1, 50, 2].slice(0, at ? at % 3 : 3).map((unitId, index) => {
      const plan = pick(plans, Math.floor(at / 4) + index);
      // The worker at position 1, for example, gets a first policy shared with the next two
      // workers.
      const together = at % 5 === 1 && index === 0 ? 3 : 1;
      const insured = Array.from({ length: together }, (_, step) => pick(workers(db), at + step));
      // Some end soon.
      const start = -90 * index - 20 - (index ? 0 : (at * 37) % 340);
      // `start` counts in days. For worker 1 and the first policy it is -20 - 37 = -57, and 365
      // days of cover end at 308. The second policy starts at -110 and its 26 days end at -84, so
      // it is already over.
      const effectDate = dayAt(start, '00:00');
      const addTime = dayAt(start - 1, '11:30');
      const buyerName = pick(employees(db), at % 4).name;
      // The third person of a shared policy is marked as gone, while `paidFor` still counts three.
      // Worker 5 is one whose policies are not issued yet.
      return {
        orderNo: `B${202600001 + at * 10 + index}`,
        plan,
        unitId,
        price: plan.terms[0]![1],
        paidFor: together,
        addTime,
        buyerName,
        effectDate,
        expireDate: dayAt(start + daysOf[unitId]!, '00:00'),
        insureState: at % 7 === 5 ? 0 : 1,
        supportAction: pick(supported, at),
        people: insured.map(({ identity }, step) =>
          person(
            db,
            at * 100 + index * 10 + step,
            { insuredName: identity.name, insuredNo: identity.idcard ?? '' },
            step === 2 ? 0 : 1,
          ),
        ),
        log: [{ flowId: `L${at}${index}`, bizAction: '购买保险', addTime, userName: buyerName }],
      };
    }),
  ),
);

/**
 * Leaves out goodsNo and state, which only orderGoodsBoList shows.
 */
const asInsured = ({ insuredName, insuredNo, photo }: Policy['people'][0]): Insured[0] => ({
  insuredName,
  insuredNo,
  insuredHeadPhoto: photo,
});

/**
 * Splits the people by state into those insured now and those who have left, and also hands out
 * the whole list.
 */
function recordOf(policy: Policy) {
  const { orderNo, plan, unitId, price, paidFor, addTime, buyerName, people, insureState } = policy;
  const isIn = ({ state }: PolicyPerson) => state === 1;
  const isIssued = insureState === 1;
  // The total follows the places paid for, not the people present: 12800 × 3 stays 38400 fen when
  // one leaves. Remaining days are rounded up, so 36 hours count as 2, and an ended policy shows
  // 0.
  return {
    orderNo,
    title: plan.name,
    totalPrice: price * paidFor,
    goodsPrice: price,
    addTime,
    buyerName,
    effectDate: policy.effectDate,
    expireDate: policy.expireDate,
    expireDays: Math.max(0, Math.ceil((policy.expireDate - Date.now()) / DAY)),
    unitId,
    insuranceCompanyLogo: samplePicture(`160x40-${plan.insurer}.png`),
    insurerName: plan.insurer,
    dockCompany: plan.dockCompany,
    insureState,
    supportAction: policy.supportAction,
    inInsuredUserList: people.filter(isIn).map(asInsured),
    outInsuredUserList: people.filter((each) => !isIn(each)).map(asInsured),
    orderGoodsBoList: people,
    workChildDetailBoList: [
      { invoice: isIssued ? `sim://objectStore/invoice/${orderNo}.pdf` : '' },
    ],
    policyPoList: isIssued
      ? [
          {
            policyBoList: [
              {
                policyUrl: `sim://objectStore/policy/${orderNo}.pdf`,
                policyName: `${plan.name}电子保单`,
              },
            ],
          },
        ]
      : [],
  };
}

/** What a worker is insured by now, if by anything. */
export const insuranceOf = (db: Database, name?: string | null) =>
  policies(db).find(
    ({ people, expireDate, insureState }) =>
      insureState === 1 &&
      expireDate > Date.now() &&
      people.some((each) => each.state === 1 && each.insuredName === name),
  );

const SOON = 30 * DAY;
/**
 * Keys are the orderState of a request. State 1 takes in ended policies too, and 2 leaves them
 * out, so no policy is in both 2 and 3.
 */
const isState: Record<string, (end: number, now: number) => boolean> = {
  1: () => true,
  2: (end, now) => end > now && end - now < SOON,
  3: (end, now) => end <= now,
};

const filters: Filters<ReturnType<typeof recordOf>> = {
  // Needs the whole name and looks only at people still insured.
  insuredName: (wanted, { inInsuredUserList }) =>
    inInsuredUserList.some(({ insuredName }) => insuredName === wanted),
  // Accepts part of a name and also finds people who have left the policy.
  insuredNameLike: (wanted, { orderGoodsBoList }) =>
    orderGoodsBoList.some(({ insuredName }) => insuredName?.includes(wanted)),
};

function policyOf({ db, body }: ApiCall): Policy {
  const policy = policies(db).find(({ orderNo }) => orderNo === body.orderNo);
  if (!policy) throw new ApiFailure('保单不存在');
  return policy;
}

/**
 * Names the logged-in employee as the one who acted.
 */
function note({ db, user }: ApiCall, policy: Policy, bizAction: string) {
  policy.log.unshift({ flowId: newId(db), bizAction, addTime: Date.now(), userName: user.name });
}

/**
 * Only people with state 1 count as present, so someone who left can come back, as a new row with
 * a new goodsNo. `paidFor` is left to the caller, because a replacement must not raise it.
 */
function add(call: ApiCall, policy: Policy, { insuredName, insuredNo }: PolicyPerson) {
  if (!insuredNo) throw new ApiFailure('被保人缺少身份证号码');
  if (policy.people.some((each) => each.state === 1 && each.insuredNo === insuredNo)) {
    throw new ApiFailure(`${insuredName}已在保单中`);
  }
  policy.people.push(person(call.db, newNumber(call.db), { insuredName, insuredNo }));
}

/**
 * A change to the same identity number does nothing, not even in the log.
 */
function replace(call: ApiCall, policy: Policy, change: Record<string, string>) {
  if (change.oldInsuredNo === change.newInsuredNo) return;
  const old = policy.people.find(({ goodsNo }) => goodsNo === change.goodsNo);
  if (!old) throw new ApiFailure('原被保人不在保单中');
  // Comes before the old person is marked as gone: if `add` refuses the new one, the old one stays
  // insured.
  add(call, policy, { insuredName: change.newInsuredName, insuredNo: change.newInsuredNo });
  old.state = 0;
  note(call, policy, `${change.oldInsuredName}换为${change.newInsuredName}`);
}

/**
 * Compares the id with that of each term instead of splitting it. '50150' gives plan 501, unit 50
 * and a price of 2550 fen.
 */
const planOfTerm = (goodsPriceId: unknown) => {
  for (const plan of plans) {
    const term = plan.terms.find(([unitId]) =>
      isSame(termId(plan.id, unitId), String(goodsPriceId)),
    );
    if (term) return { plan, unitId: term[0], price: term[1] };
  }
  throw new ApiFailure('请选择保障期限');
};

function buy(call: ApiCall) {
  const { db, body, user } = call;
  const { plan, unitId, price } = planOfTerm(body.goodsPriceId);
  const insured: InsuredEntry[] = body.insuredInfoList ?? [];
  if (!insured.length) throw new ApiFailure('请选择被保人');
  // Keeps only the first ten characters, the date, so that cover begins with the day whatever time
  // was sent.
  const effectDate = dayjs(String(body.effectiveTime).slice(0, 10)).valueOf();
  // Stored before payment with insureState 0, so it shows up in lists but does not count as
  // insurance for `insuranceOf`.
  const policy: Policy = {
    orderNo: `B${newNumber(db)}`,
    plan,
    unitId,
    price,
    paidFor: insured.length,
    addTime: Date.now(),
    buyerName: user.name,
    effectDate,
    expireDate: effectDate + daysOf[unitId]! * DAY,
    insureState: 0,
    supportAction: '',
    people: insured.map((each) => person(db, newNumber(db), each)),
    log: [],
  };
  note(call, policy, '购买保险');
  // Put at the front, so the newest purchase leads the list.
  policies(db).unshift(policy);
  // For two people at 12800 fen this is 25600, the same total that `recordOf` later works out from
  // price and paidFor.
  const sum = price * insured.length;
  const order = addOrder(db, {
    payCash: sum,
    title: plan.name,
    buyerUserName: company(db).name,
    // Changes the very object that was put into the store, so the payment needs no second search
    // for the policy.
    onPaid: () => Object.assign(policy, { insureState: 1, supportAction: '13' }),
  });
  return {
    insuranceOrderBo: { orderNo: policy.orderNo },
    insuranceWorkBo: { price: sum, mwebUrl: `sim://mobileWeb/wxpay.html?orderId=${order.id}` },
  };
}

/**
 * Keyed by the id of a help topic. Each name must contain its size as in 750x1100, because the
 * height 1100 is read from it. Topic 3 has no pictures here and is answered with documents per
 * plan.
 */
const helpPages: Record<string, string[]> = {
  1: ['750x1100-投保流程-选择方案 填写家政员 在线支付', '750x900-保障范围-意外医疗 第三者责任'],
  2: ['750x1100-理赔流程-24 小时内报案 提交材料 赔付到账'],
  4: ['750x900-常见问题-换人 加人 退保'],
};

export const insurance: Handlers = {
  '/b/insurance/queryGoodsList': () =>
    plans.map(({ id, name, introduce }) => ({ id, name, introduce })),
  '/b/insurance/queryGoods': ({ body }) => {
    // An unknown plan is a failure here, since the purchase form cannot be built without its
    // terms.
    const plan = plans.find(({ id }) => isSame(id, body.goodsId));
    if (!plan) throw new ApiFailure('该方案已下架');
    return {
      id: plan.id,
      name: plan.name,
      goodsPriceBoList: plan.terms.map(([unitId, price]) => ({
        id: termId(plan.id, unitId),
        unitId,
        price,
      })),
      insuranceItem: {
        requireForm: JSON.stringify({
          insuredInfoList: [{ role: 'aunt', multiple: plan.multiple }],
        }),
        dockCompany: plan.dockCompany,
        payType: plan.payType,
        applyClause: JSON.stringify([
          { title: '保险条款', url: 'sim://objectStore/policy/clause.pdf' },
        ]),
      },
    };
  },
  '/b/insurance/checkInsureInfo': ({ db, body }) => {
    // Answers with the names of those who already have this plan in force, and an empty list if
    // there is no conflict. Plans are compared as objects, which works because a policy holds the
    // entry of `plans` itself.
    const { plan } = planOfTerm(body.goodsPriceId);
    const insured: InsuredEntry[] = body.insuredInfoList ?? [];
    return insured
      .filter(({ insuredName }) => insuranceOf(db, insuredName)?.plan === plan)
      .map(({ insuredName }) => ({ name: insuredName }));
  },
  '/b/insurance/insuranceOrderAdd': buy,

  '/b/insurance/queryOrderPage': (call) => {
    const { db, body } = call;
    // Asked for by her whole name, a worker has whatever has not ended.
    const isOf = isState[String(body.orderState ?? 1)] ?? isState[1]!;
    // A whole name switches the state filter off here; the name itself is applied by `matching`
    // below. Paging has to come last, or pages would be cut before rows drop out.
    const rows = policies(db)
      .filter(({ expireDate }) => !!body.insuredName || isOf(expireDate, Date.now()))
      .map(recordOf);
    return pageOf(matching(rows, filters, call), body);
  },
  '/b/insurance/countStatistics': (call) => {
    // The same filters as in the list apply, but orderState plays no part, as the three states are
    // counted side by side.
    const rows = matching(policies(call.db).map(recordOf), filters, call);
    const count = (state: number) =>
      rows.filter(({ expireDate }) => isState[state]!(expireDate, Date.now())).length;
    // The first count is not the sum of the others: a policy with 200 days left is only in
    // allCount.
    return { allCount: count(1), willExpireCount: count(2), expireCount: count(3) };
  },
  '/b/insurance/queryOrderDetail4Batch': (call) => recordOf(policyOf(call)),
  '/b/insurance/queryOrderOptlog': (call) => pageOf(policyOf(call).log, call.body),

  '/b/insurance/applyAppendInsured': (call) => {
    const policy = policyOf(call);
    const added: PolicyPerson[] = call.body.insuredInfoList ?? [];
    added.forEach((each) => add(call, policy, each));
    // New people are paid for, so a policy for one that gains two goes from one price to three.
    policy.paidFor += added.length;
    note(call, policy, `加人：${added.map(({ insuredName }) => insuredName).join('、')}`);
    return null;
  },
  '/b/insurance/applyReduceInsured': (call) => {
    const policy = policyOf(call);
    // Goods numbers that are not in the policy are passed over, and without a list nobody is
    // removed.
    const gone = policy.people.filter(({ goodsNo }) => call.body.goodsNoList?.includes(goodsNo));
    // Marks the people instead of deleting them, and leaves `paidFor` and thus the total as they
    // were.
    gone.forEach((each) => (each.state = 0));
    note(call, policy, `减人：${gone.map(({ insuredName }) => insuredName).join('、')}`);
    return null;
  },
  '/b/insurance/batchChangeInsured': (call) => {
    const policy = policyOf(call);
    // Changes are applied in turn, so each one sees the people as the one before left them.
    for (const change of call.body.insuredInfoList ?? []) replace(call, policy, change);
    return null;
  },
  '/b/insurance/applyChangeInsured': (call) => {
    replace(call, policyOf(call), call.body);
    return null;
  },

  '/b/insurance/queryInsuranceHelpList': () => [
    { id: 1, type: '投保流程' },
    { id: 2, type: '理赔流程' },
    { id: 3, type: '保险条款' },
    { id: 4, type: '常见问题' },
  ],
  '/b/insurance/queryInsuranceHelp': ({ body }) => ({
    imgList: (helpPages[body.id] ?? []).map((name) => ({
      url: samplePicture(`${name}.png`),
      height: String(/x(\d+)/.exec(name)![1]),
    })),
    helpList: isSame(body.id, 3)
      ? plans.map(({ id, name }) => ({
          id,
          type: name,
          helpList: ['保险条款', '投保须知', '免责说明'].map((type) => ({
            type,
            imgList: [{ url: 'sim://objectStore/policy/clause.pdf' }],
          })),
        }))
      : [],
  }),
};
