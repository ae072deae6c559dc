/*
 * Keeps the clients of the cleaning business with their addresses, prepaid money and coupons, and
 * answers requests about them. Starting data is derived from the customers of the leads. Every
 * change of prepaid money goes through one function that checks the balance, changes it and writes
 * an account entry, whether it stems from a recharge, a deduction, an order or a refund. Packages
 * and spending are not kept here but worked out from the orders on each request, as is the
 * client's total balance from its two parts.
 */
import type {
  CleaningClient,
  ClientCouponRecord,
  ClientPackage,
  OfflineBookkeepEntry,
} from '../../src/cleaning/clients/records';
import { isSame } from '../../src/services/values/isSame';
import { timeTool } from '../../src/services/publicTool/timeTool';
import { employees } from './company';
import { newId, newNumber, stored, type Database } from './database';
import { ApiFailure, type ApiCall, type Handlers } from './handlers';
import { customers, leads } from './leads';
import { homeIdOf, orders, type Order } from './order';
import { places } from './people';
import { findRow, listing, matching, pageOf } from './rows';
import { DAY, dayAt, pick, samplePicture } from './sample';
import { bookSale } from './shopBook';
import type { ClientAddress } from '../../src/shared/address/clientAddress';

/** Clients of the cleaning business: addresses, money paid in advance, coupons and packages. Money is fen. */

const timeText = (time: number) => timeTool.YYYY_MM_DD_HH_mm_ss(time);

/**
 * What a client holds is kept in two parts, principal for money paid and giveCash for money given
 * on top. Their sum is added only in answers, so it cannot drift from the parts.
 */
interface Client extends CleaningClient {
  id: string;
  phone: string;
  principal: number;
  giveCash: number;
}

export interface Address extends ClientAddress {
  id: number;
  customerId: string;
  defaultFlag: number;
}

/** The second client has no name, the third more addresses than a page shows. */
export const clients = stored<Client[]>((db) =>
  customers(db).map(({ customerId, customerName, customerPhone, addTime }, index) => ({
    id: customerId,
    name: index === 1 ? '' : customerName,
    phone: customerPhone,
    sex: customerName.includes('先生') ? 1 : 2,
    headImgUrl: index % 3 ? '' : samplePicture(`woman-${index}.jpg`),
    addTime: timeText(addTime),
    shopName: '安心到家（文三路店）',
    remark: index % 4 ? '' : '家里有猫，进门请换鞋。偏好上午上门。',
    principal: index % 3 ? 0 : 50000 + index * 1050,
    giveCash: index % 3 ? 0 : 5000,
  })),
);

/**
 * The clients at 0, 1, 2 and 3 get 1, 2, 23 and 1 addresses. The first of each is the home, taken
 * from the customer, and the only one marked as default.
 */
export const addresses = stored<Address[]>((db) =>
  customers(db).flatMap((customer, at) =>
    Array.from({ length: at === 2 ? 23 : 1 + (at % 3) }, (_, index) => {
      const [district, street, longitude, latitude] = pick(places, at + index);
      const isHome = index === 0;
      return {
        id: homeIdOf(at) + index,
        customerId: customer.customerId,
        name: isHome ? customer.customerName : pick(['王阿姨', '物业前台', '李先生'], index),
        phone: isHome ? customer.customerPhone : `1370000${String(1000 + at * 10 + index)}`,
        province: '浙江省',
        city: '杭州市',
        district: isHome ? (customer.district ?? '') : district,
        address: isHome ? customer.address : street,
        houseNumber: isHome ? (customer.houseNumber ?? '') : `${1 + index} 幢 ${201 + index} 室`,
        longitude,
        latitude,
        defaultFlag: isHome ? 1 : 0,
      };
    }),
  ),
);

/** A client whom nobody knew yet. */
export function addClient(
  { db, user }: Pick<ApiCall, 'db' | 'user'>,
  { name, phone }: { name: string; phone: string },
): string {
  // The new client goes to the front of the list with nothing paid in, and has no address until
  // one is added. The caller gets the id to tie an order to it.
  const id = newId(db);
  const { shopName } = user;
  const addTime = timeText(Date.now());
  clients(db).unshift({ id, name, phone, addTime, shopName, principal: 0, giveCash: 0 });
  return id;
}

const addressesOf = (db: Database, clientId: any) =>
  addresses(db).filter(({ customerId }) => isSame(customerId, clientId));

/**
 * For requests that make no sense without the client; nameOfClient instead answers an unknown id
 * with an empty name.
 */
const findClient = (db: Database, id: any) => findRow(clients(db), id, '客户不存在');

export const nameOfClient = (db: Database, id: any) =>
  clients(db).find((client) => isSame(client.id, id))?.name ?? '';

/**
 * The userId ties an entry to its client and is what the bookkeeping list filters by.
 */
interface AccountEntry extends OfflineBookkeepEntry {
  userId: string;
}

/**
 * Explains the starting balances: 50000 paid and 5000 given for the first client add up to the
 * 55000 held. Clients without money have no entries. Like later ones, entries stand newest first.
 */
const accountEntries = stored<AccountEntry[]>((db) =>
  clients(db)
    .filter(({ principal }) => principal)
    .flatMap(({ id, principal, giveCash }) => [
      {
        userId: id,
        title: '充值赠送',
        addTime: timeText(dayAt(-31, '10:12')),
        addUserName: '王店长',
        inOutType: 1,
        inMoney: giveCash,
      },
      {
        userId: id,
        title: '余额充值',
        addTime: timeText(dayAt(-31, '10:12')),
        addUserName: '王店长',
        inOutType: 1,
        inMoney: principal,
      },
    ]),
);

/** Changes what a client has paid in advance, and notes it in the account. */
export function bookOffline(
  { db, user }: Pick<ApiCall, 'db' | 'user'>,
  clientId: any,
  change: { principal: number; giveCash: number; title: string },
): void {
  // The account as it was is made up from what the clients held then.
  const entries = accountEntries(db);
  // This must come after the entries above are built: the starting entries read the current
  // balances, so changing the client first would falsify them.
  const client = findClient(db, clientId);
  const { principal, giveCash, title } = change;
  // The two parts are checked separately, and before anything is written, so a refusal leaves
  // client and account as they were. With 50000 paid and 5000 given, taking 52000 from principal
  // alone fails although the sum would cover it.
  const rest = [client.principal + principal, client.giveCash + giveCash];
  if (rest.some((amount) => amount < 0)) throw new ApiFailure('账户余额不足');
  [client.principal, client.giveCash] = rest as [number, number];
  // The sign of the sum decides the direction. A change of -50000 and -3000 is noted with
  // inOutType 2, payMoney 53000 and inMoney 0.
  const total = principal + giveCash;
  entries.unshift({
    userId: client.id,
    title,
    addTime: timeText(Date.now()),
    addUserName: user.name,
    inOutType: total > 0 ? 1 : 2,
    inMoney: Math.max(total, 0),
    payMoney: Math.max(-total, 0),
  });
}

/** Takes the amount from what was paid first, then from what was given. */
export function payByBalance(call: ApiCall, order: Order): void {
  // For 52000 with 50000 paid and 5000 given, 50000 comes from the first and 2000 from the second,
  // leaving 0 and 3000. For 60000 the given part would have to cover 10000, so bookOffline
  // refuses.
  const { buyerUserId, payCash } = order;
  const { principal } = findClient(call.db, buyerUserId);
  const paid = Math.min(principal, payCash);
  const given = payCash - paid;
  bookOffline(call, buyerUserId, { principal: -paid, giveCash: -given, title: '订单支付' });
  // Noted only once the booking has succeeded, so an order refused for lack of money has nothing
  // to refund. The refund needs this split to restore both parts.
  order.fromBalance = { principal: paid, giveCash: given };
}

/** What was paid in advance goes back to where it came from. */
export function refundBalance(call: ApiCall, { buyerUserId, fromBalance }: Order): void {
  // Orders not paid from the balance pass through unchanged. The split stays on the order
  // afterwards, so each call books the money back again; callers have to call it once per order.
  if (fromBalance) bookOffline(call, buyerUserId, { ...fromBalance, title: '订单退款' });
}

/**
 * The number of coupons cycles through 0, 1, 2 and 3. The third coupon of a client has parvalue
 * 3000, usePrice 29700 and ends 80 days from now. Cutting the times to ten characters leaves the
 * date.
 */
const coupons = stored<(ClientCouponRecord & { receiverId: string; state: number })[]>((db) =>
  clients(db).flatMap(({ id }, at) =>
    Array.from({ length: at % 4 }, (_, index) => ({
      receiverId: id,
      state: 0,
      parvalue: 1000 * (1 + index),
      usePrice: 9900 * (1 + index),
      productFlag: index % 2,
      effectTime: timeText(dayAt(-10, '00:00')).slice(0, 10),
      expireTime: timeText(dayAt(20 + index * 30, '00:00')).slice(0, 10),
      addTime: timeText(dayAt(-10, '00:00')).slice(0, 10),
    })),
  ),
);

/**
 * Orders with combineState 3 are left out here and in spentBy, so they count neither as packages
 * nor as spending.
 */
const isPackage = ({ orderType, combineState }: Order) =>
  isSame(orderType, 2) && !isSame(combineState, 3);

/** Orders of packages are their packages, too. */
function packageOf(db: Database, order: Order): ClientPackage & { id: string; receiverId: any } {
  const { orderAddress } = order;
  // Missing numbers count as 0, so an order without uses has none left.
  const unused = Number(order.totalGoodsNum ?? 0) - Number(order.usedGoodsNum ?? 0);
  const expiresAt = Number(order.addTime) + 365 * DAY;
  // Expiry is tested first: a package with 23 of 24 uses left has state 1 within 365 days of the
  // order and 2 after them. One whose uses are all taken has state 4 until then.
  const state = expiresAt < Date.now() ? 2 : unused > 0 ? 1 : 4;
  return {
    id: `T${order.id}`,
    receiverId: order.buyerUserId,
    orderNo: order.id,
    packageName: order.title,
    state,
    payState: order.payState,
    serviceAllNum: order.totalGoodsNum,
    useAllNum: order.usedGoodsNum,
    addTime: timeText(Number(order.addTime)),
    expirationTime: order.title?.includes('年卡') ? '' : timeText(expiresAt),
    shopName: order.shopName,
    orderAddressVo: { name: orderAddress?.name ?? '', phone: orderAddress?.phone ?? '' },
    province: orderAddress?.province,
    city: orderAddress?.city,
    district: orderAddress?.district,
    address: orderAddress?.address,
    receiverPhone: order.buyerUserPhone,
    relVoList: (order.projects ?? []).map((project) => ({ ...project, unitName: '次' })),
  };
}

/**
 * Built anew on each call, so a booked visit or a payment shows at once. Changes made to a
 * returned package would be lost; they belong on the order.
 */
const packages = (db: Database) =>
  orders(db)
    .filter(isPackage)
    .map((order) => packageOf(db, order));

/** What a client has paid for, from the record of the orders. */
function spentBy(db: Database, clientId: string) {
  const paid = orders(db).filter(
    ({ buyerUserId, payState, combineState }) =>
      isSame(buyerUserId, clientId) && payState && combineState !== 3,
  );
  // The leading 0 covers clients without paid orders, for whom Math.max would otherwise give
  // -Infinity.
  const last = Math.max(0, ...paid.map(({ payTime }) => Number(payTime)));
  return {
    lastedConsumerTime: timeText(last),
    consumerAllMoney: paid.reduce((sum, { payCash }) => sum + payCash, 0),
    consumerAllCount: paid.length,
  };
}

/**
 * Makes the answer out of a copy, so the sums and counts never end up in the stored client. Only
 * packages in state 1 are counted; the address stays undefined when none is the default.
 */
function complete(db: Database, client: Client): CleaningClient {
  const home = addressesOf(db, client.id).find(({ defaultFlag }) => defaultFlag === 1);
  const isTheirs = ({ receiverId }: { receiverId: any }) => isSame(receiverId, client.id);
  return {
    ...client,
    address: home,
    balance: client.principal + client.giveCash,
    ...spentBy(db, client.id),
    packageNum: packages(db).filter((each) => isTheirs(each) && each.state === 1).length,
    couponNum: coupons(db).filter(isTheirs).length,
  };
}

/**
 * A missing flag counts as 0, and text becomes a number, which the strict comparisons with 1
 * elsewhere depend on.
 */
const written = ({ body }: ApiCall): Partial<Address> => ({
  ...body,
  defaultFlag: Number(body.defaultFlag ?? 0),
});

function makeDefault(db: Database, address: Address): void {
  // The address itself is among those cleared when it is already stored, so its own flag must be
  // set after the loop, or the client would be left without a default.
  for (const other of addressesOf(db, address.customerId)) other.defaultFlag = 0;
  address.defaultFlag = 1;
}

export const cleaningClients: Handlers = {
  '/b/customer/queryPageInfoList': ({ db, body }) => {
    const wanted = String(body.customerSearchKey ?? '');
    // Name and phone are searched as one text, and an empty key matches everybody.
    const found = clients(db).filter(({ name, phone }) => `${name} ${phone}`.includes(wanted));
    const isByPurchase = body.sortInfos?.[0]?.field === 'buyTime';
    // The times are worked out once per client rather than in each comparison, as every one needs
    // a pass through all orders. Without this sorting the map stays empty.
    const boughtAt = new Map(
      isByPurchase ? found.map(({ id }) => [id, spentBy(db, id).lastedConsumerTime]) : [],
    );
    const sorted = isByPurchase
      ? found.toSorted((a, b) => boughtAt.get(b.id)!.localeCompare(boughtAt.get(a.id)!))
      : found;
    // The order is already settled, and buyTime is no field of the rows, so pageOf must not be
    // asked to sort by it.
    const page = pageOf(sorted, { ...body, sortInfos: isByPurchase ? [] : body.sortInfos });
    // Only the clients on the page are completed, since each costs several passes through orders,
    // coupons and addresses.
    return { ...page, dataList: page.dataList.map((client) => complete(db, client)) };
  },
  '/b/customer/query': ({ db, body }) => complete(db, findClient(db, body.id)),
  /** Also a member of the staff, who may order for him- or herself. */
  '/b/customer/queryByPhone': ({ db, body }) => {
    // Staff win over a lead with the same phone, and the K before their id keeps it distinct from
    // the employee's own. A phone found in neither list gives null, not a failure.
    const staff = employees(db).find(({ phone }) => phone === body.phone);
    const lead = leads(db).find(({ customerPhone }) => customerPhone === body.phone);
    if (staff) return { id: `K${staff.id}`, name: staff.name, headImgUrl: staff.headImgUrl };
    if (!lead) return null;
    const { customerId, customerName, customerParam, productList } = lead;
    return {
      id: customerId,
      name: customerName,
      idcard: customerParam?.idcard,
      productDictionaryList: productList,
    };
  },
  '/b/customer/update': ({ db, body }) => {
    // Only the remark is taken over, so a request cannot change the balance or the phone this way.
    Object.assign(findClient(db, body.id), { remark: body.remark });
    return null;
  },

  '/b/customeraddress/queryPageListByLikePhone': ({ db, body }) => {
    const wanted = String(body.phoneLike ?? '');
    // Fewer than three characters find nothing; an empty search would otherwise match every
    // client.
    const found =
      wanted.length < 3 ? [] : clients(db).filter(({ phone }) => phone.includes(wanted));
    return pageOf(
      found.map((client) => ({
        ...client,
        customerAddressVOList: addressesOf(db, client.id),
      })),
      body,
    );
  },
  '/b/customeraddress/queryPageList': listing(addresses, { customerId: 'customerId' }),
  '/b/customeraddress/query': ({ db, body }) => findRow(addresses(db), body.id, '地址不存在'),
  '/b/customeraddress/add': (call) => {
    const { db } = call;
    // The new id comes after the request's fields, so it replaces one sent along.
    const address = { ...written(call), id: newNumber(db) } as Address;
    // Has to be asked before the push, after which the list is never empty. A client's first
    // address becomes the default even if the request says 0.
    const isFirst = addressesOf(db, address.customerId).length === 0;
    addresses(db).push(address);
    if (isFirst || address.defaultFlag === 1) makeDefault(db, address);
    return address;
  },
  '/b/customeraddress/update': (call) => {
    const held = findRow(addresses(call.db), call.body.id, '地址不存在');
    const { customerId } = held;
    // The id and the owner are put back last, so a request can neither renumber an address nor
    // move it to another client.
    Object.assign(held, written(call), { id: held.id, customerId });
    if (held.defaultFlag === 1) makeDefault(call.db, held);
    return held;
  },
  '/b/customeraddress/resetDefault': ({ db, body }) => {
    makeDefault(db, findRow(addresses(db), body.id, '地址不存在'));
    return true;
  },

  '/b/customerofflineaccount/queryOffline': ({ db, body }) => {
    // An unknown client has an account of zeros here, unlike when booking, which needs an existing
    // one.
    const client = clients(db).find(({ id }) => isSame(id, body.userId));
    const { principal = 0, giveCash = 0 } = client ?? {};
    return { principal, giveCash, balance: principal + giveCash };
  },
  '/b/customerofflineaccount/queryOfflineBookkeep': listing(accountEntries, { userId: 'userId' }),
  '/b/customerofflineaccount/rechargeOffline': (call) => {
    const { userId, principal, giveCash, payType } = call.body;
    const paid = Number(principal);
    const userName = nameOfClient(call.db, userId);
    // Booking comes first: if it is refused, no sale is recorded. Of 50000 paid with 5000 given,
    // the account grows by 55000 while the sale counts only the 50000 received.
    bookOffline(call, userId, { principal: paid, giveCash: Number(giveCash), title: '余额充值' });
    bookSale(call, { amount: paid, itemName: '余额充值', payType, userId, userName });
    return true;
  },
  '/b/customerofflineaccount/deductOffline': (call) => {
    const { userId, principal, giveCash } = call.body;
    // The request names positive amounts, which are negated here; bookOffline refuses them if
    // either part would fall below zero.
    bookOffline(call, userId, {
      principal: -Number(principal),
      giveCash: -Number(giveCash),
      title: '余额扣减',
    });
    return true;
  },

  '/b/coupon/queryPageList': listing(coupons, { receiverId: 'receiverId', state: 'state' }),
  '/b/consumerpackage/queryCount': (call) =>
    matching(packages(call.db), { id: 'receiverId' }, call).filter(
      ({ state }) => call.body.id && state === 1,
    ).length,
  '/b/consumerpackage/queryPageList': listing(packages, {
    receiverId: 'receiverId',
    state: 'state',
  }),
  '/b/consumerpackage/query': ({ db, body }) => findRow(packages(db), body.id, '套餐不存在'),
  '/b/consumerpackage/queryPackageRelList': ({ db, body }) =>
    findRow(orders(db), body.id, '订单不存在').projects ?? [],
};
