/*
 * Simulates the shop's text messages: who can receive them, what was sent and how many are left to
 * send. Sending picks people from `receiversOf`, works out the number of messages, takes it from
 * the balance through `change` and puts a batch at the front of the list. Purchases add to the
 * balance through the same `change`, which also writes the record, so balance and records stay in
 * step.
 */
import type { SmsBalanceRecord, SmsBatch, SmsSendRecord } from '../../src/marketing/sms/records';
import { messagesOf } from '../../src/marketing/sms/campaign';
import { isSame } from '../../src/services/values/isSame';
import { aunts } from './aunts';
import { company, shops } from './company';
import { isAdded, newNumber, stored, type Database } from './database';
import { ApiFailure, type Handlers } from './handlers';
import { customers, leads } from './leads';
import { resourcePacks } from './payment';
import { workers } from './people';
import { payFromPlatform } from './platformBook';
import type { Sale } from './resourceOrders';
import { findRow, listing, pageOf } from './rows';
import { dayAt, pick } from './sample';

const CUSTOMERS = 7;
const WORKERS = 8;

// id, name, whole range or chosen receivers, kind of receiver
const ranges: [number, string, 0 | 1, number][] = [
  [1, '节日问候', 1, 1],
  [2, '生日提醒', 1, 1],
  [3, '合同到期客户', 0, 1],
  [4, '全部家政员', 1, 2],
  [5, '黑名单客户', 1, 1],
  [CUSTOMERS, '指定客户', 0, 1],
  [WORKERS, '指定家政员', 0, 2],
];

/**
 * Prices are a hundred times smaller than the fen that a sale is booked in: 275.5 turns into
 * 27550, rounded because floating-point multiplication can leave a fraction.
 */
const packages = [
  { productId: 'sms-1000', name: '1000条', salePrice: 60, num: 1000 },
  { productId: 'sms-5000', name: '5000条', salePrice: 275.5, num: 5000 },
  { productId: 'sms-500000', name: '50万条', salePrice: 20000, num: 500000 },
];

interface Person {
  id: string;
  receiver: string;
  name: string;
  phone: string;
  addTime: number;
  [field: string]: unknown;
}

/**
 * Added leads come before customers. By place in the joined list, some lack a phone (6, 19, 32)
 * and some an address (3, 10, 17).
 */
const customerPeople = (db: Database): Person[] =>
  [...leads(db).filter(isAdded), ...customers(db)].map((customer, index) => ({
    id: `C${customer.customerId}`,
    receiver: `C${customer.customerId}`,
    name: customer.customerName,
    phone: index % 13 === 6 ? '' : customer.customerPhone,
    source: customer.source,
    productNameList: customer.productList.map(({ name }) => name),
    customerAddress:
      index % 7 === 3
        ? null
        : {
            province: customer.province,
            city: customer.city,
            district: customer.district,
            address: customer.address,
          },
    clueFollow: customer.lastFollow,
    addUserName: customer.dealUserName,
    addTime: customer.addTime,
  }));

const workerPeople = (db: Database): Person[] =>
  [...aunts(db).filter(isAdded), ...workers(db)].map(
    ({ id, phone, identity, auntHeadPhoto, jobIntensionsList, jobStatus, addTime, ...worker }) => ({
      id: `W${id}`,
      receiver: `W${id}`,
      name: identity.name,
      phone,
      headImgUrl: auntHeadPhoto,
      age: identity.age,
      workingLife: worker.skills.workingLife,
      nativePlaceProvince: identity.nativePlaceProvince,
      nativePlaceCity: identity.nativePlaceCity,
      jobIntensionsList,
      jobStatus,
      addTime,
    }),
  );

/**
 * An unknown range and range 5 have nobody in them, so sending to them is refused. A range of
 * chosen receivers still gives everybody of its kind here; the choice is made by the caller.
 */
function receiversOf(db: Database, type: unknown): Person[] {
  const range = ranges.find(([id]) => isSame(id, Number(type)));
  if (!range || range[0] === 5) return [];
  return range[3] === 2 ? workerPeople(db) : customerPeople(db);
}

const balance = stored(() => ({ left: 320 }));
/**
 * Newest first, and each row holds what was left after it: 350 less 30 gives the 320 that
 * `balance` starts from.
 */
const records = stored<SmsBalanceRecord[]>(() => [
  { flowId: 2, addTime: dayAt(-3, '15:20'), title: '发送节日问候，消耗30条', balance: 320 },
  { flowId: 1, addTime: dayAt(-40, '11:00'), title: '购买短信套餐1000条', balance: 350 },
]);

/**
 * A negative count spends. The balance moves first because the record notes what is left: from
 * 320, a count of -30 leaves and records 290.
 */
function change(db: Database, count: number, title: string) {
  balance(db).left += count;
  records(db).unshift({
    flowId: newNumber(db),
    addTime: Date.now(),
    title,
    balance: balance(db).left,
  });
}

type Batch = SmsBatch & { id: number; msg: string; people: SmsSendRecord[] };

/**
 * In an old batch every ninth person has the failed state 2 and the others 1: of 24 people, places
 * 8 and 17 fail. A new batch waits in state 0 without a send time. Ids count from 1 in each batch,
 * so they are unique only within it.
 */
const recordsOf = (people: Person[], time: number, isOld: boolean): SmsSendRecord[] =>
  people.map(({ name, phone, headImgUrl }, index) => ({
    id: index + 1,
    name,
    phone,
    headImgUrl: headImgUrl as string | undefined,
    state: isOld ? (index % 9 === 8 ? 2 : 1) : 0,
    delayTime: time,
    sendTime: isOld ? time : null,
  }));

/**
 * The newest comes first, a day back, and each further one lies nine days deeper. A new batch is
 * added at the front to keep that order.
 */
const batches = stored<Batch[]>((db) =>
  Array.from({ length: 26 }, (_, index) => ({
    id: 895001 + index,
    addTime: dayAt(-index * 9 - 1, '09:05'),
    msg: pick(
      ['中秋佳节将至，安心到家祝您阖家团圆。', '天气转凉，深度保洁本周预约立减 50 元，退订回 T。'],
      index,
    ),
    typeName: pick(['节日问候', '生日提醒', ''], index),
    people: recordsOf(customerPeople(db).slice(0, 24), dayAt(-index * 9 - 1, '09:06'), true),
  })),
);

const batchOf = (db: Database, id: unknown) => findRow(batches(db), id, '短信记录不存在');
/**
 * Leaves the people out of the answer and counts them by state at each call, so the numbers follow
 * the rows.
 */
const counted = ({ people, ...batch }: Batch) => {
  const count = (is: (state: number) => boolean) =>
    people.filter(({ state }) => is(Number(state))).length;
  return {
    ...batch,
    waitNum: count((state) => state === 0),
    successNum: count((state) => state === 1),
    failNum: count((state) => state > 1),
    receiverNum: people.length,
  };
};

const templates = stored(() =>
  Array.from({ length: 14 }, (_, index) => ({
    id: 30 + index,
    content: pick(
      [
        '尊敬的客户，新春将至，安心到家全体员工祝您新年快乐，万事如意！',
        '亲爱的家政员，感谢您一年来的辛勤付出，祝您节日快乐！',
        '尊敬的客户，您的保洁套餐即将到期，续费可享九折优惠。',
      ],
      index,
    ),
  })),
);

export const sellMessages: Sale = ({ db, body }) => {
  const bought = packages.find(({ productId }) => productId === body.productId);
  return (
    bought && {
      title: `短信套餐${bought.name}`,
      payCash: Math.round(bought.salePrice * 100),
      buyerUserName: company(db).name,
      // The messages are credited here, not when the sale is put together.
      onPaid: () => change(db, bought.num, `购买短信套餐${bought.name}`),
    }
  );
};

export const sms: Handlers = {
  '/b/feedback/add': ({ body }) => {
    if (!body.content) throw new ApiFailure('请填写反馈内容');
    return null;
  },

  '/b/shopsms/queryTypeList': () =>
    ranges.map(([id, name, all, user]) => ({ id, name, all, user })),
  '/b/shopsms/querySmsNum': ({ db }) => ({ balance: balance(db).left }),
  '/b/shopsms/queryReceiverList': ({ db, body }) =>
    pageOf(
      receiversOf(db, body.type).filter(
        ({ name, phone }) => !body.paramLike || `${name}${phone}`.includes(body.paramLike),
      ),
      body,
    ),
  '/b/shopsms/queryTemplateList': listing(templates),

  '/b/shopsms/send': ({ db, body, user }) => {
    const { type, msg, receiverList, excludeReceiverList = [] } = body;
    // A receiver list takes precedence, and the exclusions are then ignored. An empty list picks
    // nobody and ends in the refusal below.
    const people = receiversOf(db, type).filter(({ receiver }) =>
      receiverList ? receiverList.includes(receiver) : !excludeReceiverList.includes(receiver),
    );
    if (!msg || !people.length) throw new ApiFailure('请选择发送人并填写内容');
    const shopName = shops(db).find(({ id }) => id === user.shopId)?.name;
    // Twelve people and a text that takes two messages need 24.
    const needed = people.length * messagesOf(msg, shopName);
    // Spending the balance down to exactly 0 is allowed. The refusals stand before the first
    // change, so a refused send leaves balance and batches as they were.
    if (needed > balance(db).left) throw new ApiFailure('短信余额不足');
    const typeName = ranges.find(([id]) => isSame(id, type))?.[1];
    change(db, -needed, `发送${typeName}，消耗${needed}条`);
    const batch = {
      id: newNumber(db),
      addTime: Date.now(),
      msg,
      typeName,
      people: recordsOf(people, Date.now(), false),
    };
    batches(db).unshift(batch);
    return { id: batch.id };
  },
  '/b/shopsms/querySendList': ({ db, body }) => pageOf(batches(db).map(counted), body),
  '/b/shopsms/querySend': ({ db, body }) => counted(batchOf(db, body.flowId)),
  '/b/shopsms/querySendRecordList': ({ db, body }) => pageOf(batchOf(db, body.sendId).people, body),

  '/b/shopsms/queryNumRecordList': ({ db }) => pageOf(records(db), { pageSize: 1000 }),
  '/b/shopsms/queryProductList': () => packages,
  '/b/shopsms/buyNumPackage': ({ db, body }) => {
    const bought = packages.find(({ productId }) => productId === body.productId);
    if (!bought) throw new ApiFailure('套餐已下架');
    const held = resourcePacks(db).get(bought.productId) ?? 0;
    const price = Math.round(bought.salePrice * 100);
    // A pack already held is used up in place of payment. Otherwise the price is paid first, and
    // should that throw, no messages are credited.
    if (held) resourcePacks(db).set(bought.productId, held - 1);
    else payFromPlatform(db, price, `短信套餐${bought.name}`);
    change(db, bought.num, `购买短信套餐${bought.name}`);
    return null;
  },
};
