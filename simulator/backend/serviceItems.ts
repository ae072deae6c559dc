/*
 * Keeps a sample catalogue for a database and answers the requests that list, read, add and change
 * its rows. Three tables become rows of one shape, told apart by their type, and
 * `serviceItems(db)` hands out the array that the handlers filter, push to and write into. A form
 * goes through `written`, which turns flat price fields into a price list and package contents
 * into copies of price rows. `soldFor` leads from a price id back to the row that sells it.
 */
import type { ServiceItem, ServicePrice } from '../../src/cleaning/service-items/records';
import { isSame } from '../../src/services/values/isSame';
import { products } from './auntOptions';
import { newNumber, stored, type Database } from './database';
import type { ApiCall, Handlers } from './handlers';
import { findRow, matching, pageOf } from './rows';
import { samplePicture } from './sample';

/** What the shop sells: cleaning services, packages of them, and placements. Money is fen. */

export interface Service extends ServiceItem {
  id: number;
  name: string;
  /** 1 a service, 2 a package, 3 a placement. */
  type: number;
  /**
   * 1 is on offer. The choice of services for a package compares strictly with the number 1, so a
   * 0 keeps a service out of it.
   */
  state: number;
  showCateId: number;
  unitName: string;
  unitId: number;
  /**
   * Empty for a placement. The first entry is the one that the form reads and writes, and packages
   * refer to an entry by its id.
   */
  priceList: (ServicePrice & { id: number; attrContent: string; salePrice: number })[];
  /**
   * Sample rows hold a small rank from 0 to 202 here, added ones the time in milliseconds, so an
   * added row comes first in the newest-first list.
   */
  addTime: number;
}

const units = ['小时', '次', '平方米', '台', '天'].map((name, index) => ({ id: index + 1, name }));

// name, unit by its place, least number, specifications with their prices
const services: [string, number, number, [string, number][]][] = [
  [
    '日常保洁',
    0,
    2,
    [
      ['普通时段', 4500],
      ['周末时段', 5200],
    ],
  ],
  [
    '深度保洁',
    2,
    40,
    [
      ['已装修', 899],
      ['新房开荒', 1200],
    ],
  ],
  ['油烟机清洗', 3, 1, [['', 19800]]],
  [
    '空调清洗',
    3,
    1,
    [
      ['挂机', 12800],
      ['柜机', 16800],
      ['中央空调（每个出风口）', 9900],
    ],
  ],
  ['玻璃清洗', 2, 20, [['', 680]]],
  ['冰箱清洗', 3, 1, [['', 15800]]],
  ['收纳整理', 0, 3, [['', 12000]]],
];

/** The picture of each service among the gallery's icons. */
const pictured = [2, 1, 7, 5, 3, 4, 8];

// name, price, what it includes: service by its place, visits
const bundles: [string, number, [number, number][]][] = [
  ['保洁年卡', 358800, [[0, 24]]],
  ['保洁季卡', 98800, [[0, 6]]],
  [
    '全屋清洁套餐',
    69900,
    [
      [1, 1],
      [2, 1],
      [3, 2],
    ],
  ],
];

// name, selling point, its picture among the gallery's icons
const placements: [string, string, number][] = [
  ['月嫂', '持证上岗，科学照护产妇和新生儿', 10],
  ['住家保姆', '做饭、保洁、照看老人，一人全包', 0],
  ['育儿嫂', '有早教和辅食经验，陪伴宝宝成长', 12],
];

/**
 * Place 1, for example, gives id 402, unit 平方米 with id 3, the price ids 4020 and 4021, and 899 as
 * the lowest price. There is room for ten specifications before the price ids run into the next
 * service's.
 */
function single(index: number): Service {
  const [name, unit, floorNum, prices] = services[index]!;
  return {
    id: 401 + index,
    type: 1,
    name,
    icon: samplePicture(`service-${(index % 8) + 1}-${pictured[index]}.png`),
    bgPicUrl: samplePicture(`room-${40 + index}.jpg`),
    showCateId: 2,
    itemId: '102',
    sellingPoint: index % 3 ? '' : '自带工具和环保清洁剂，做完验收再付款',
    minSalePrice: Math.min(...prices.map(([, price]) => price)),
    unitName: units[unit]!.name,
    unitId: units[unit]!.id,
    state: index === 5 ? 0 : 1,
    priceList: prices.map(([attrContent, salePrice], at) => ({
      id: 4010 + index * 10 + at,
      attrContent,
      salePrice,
      floorNum,
    })),
    packagePublishRelVoList: [],
    addTime: index,
  };
}

export const serviceItems = stored<Service[]>(() => {
  const singles = services.map((_, index) => single(index));
  const packages = bundles.map(([name, salePrice, contents], index): Service => ({
    id: 431 + index,
    type: 2,
    name,
    icon: samplePicture(`service-${index + 6}-0.png`),
    bgPicUrl: samplePicture(`room-${50 + index}.jpg`),
    showCateId: 2,
    itemId: '103',
    sellingPoint: '随时预约，一年内有效',
    minSalePrice: salePrice,
    unitName: '套',
    unitId: 2,
    state: 1,
    priceList: [{ id: 4310 + index, attrContent: '', salePrice }],
    packagePublishRelVoList: contents.map(([at, num]) => {
      // Only the first specification goes into a package, and as a copy: 全屋清洁套餐 holds 空调清洗 at
      // 12800 under price id 4040, twice. A later change of the service's price does not reach it.
      const { name: included, unitName, priceList } = singles[at]!;
      return { name: included, unitName, priceList: [{ ...priceList[0]!, num }] };
    }),
    addTime: 100 + index,
  }));
  // A placement borrows its remaining fields, such as the unit and the background picture, from
  // the first service. The price list has to be emptied, or the ids 4010 and 4011 would occur in
  // four rows.
  const longTerm = placements.map(([name, sellingPoint, thing], index): Service => ({
    ...single(0),
    id: 441 + index,
    type: 3,
    name,
    icon: samplePicture(`service-2-${thing}.png`),
    sellingPoint,
    showCateId: 1,
    itemId: '101',
    minSalePrice: 0,
    priceList: [],
    addTime: 200 + index,
  }));
  return [...singles, ...packages, ...longTerm];
});

/** The service or package that has the price. */
export const soldFor = (db: Database, priceId: any) =>
  serviceItems(db).find(({ priceList }) => priceList.some(({ id }) => isSame(id, priceId)));

interface IncludedPrice {
  num: string;
  priceId: number;
}

/** What a package includes, by the prices that the form names. */
const included = (db: Database, wanted: IncludedPrice[] = []) =>
  wanted.flatMap(({ num, priceId }) => {
    // A price id that no row has yields nothing, and the entry drops out of the package without an
    // error.
    const service = soldFor(db, priceId);
    const price = service?.priceList.find(({ id }) => isSame(id, priceId));
    return service && price
      ? [{ name: service.name, unitName: service.unitName, priceList: [{ ...price, num }] }]
      : [];
  });

/** What the form writes. It knows one price: further ones of a service stay as they are. */
function written({ db, body }: ApiCall, id: number, held?: Service): Partial<Service> {
  // The price and package fields are taken out because the row stores them in another shape; what
  // is left in `item` goes in as it came.
  const { salePrice = 0, floorNum, unitId, publishRelCreateFormList, ...item } = body;
  // A held price keeps its id and specification, so packages that name it still find it. A row
  // without one gets ten times its own id: 500 leads to price 5000.
  const [first = { id: id * 10, attrContent: '' }, ...others] = held?.priceList ?? [];
  // If 日常保洁 is saved at 4800, price 4010 becomes 4800, 4011 stays at 5200, and the lowest price is
  // 4800. The type must arrive as a number, since it is compared strictly and added to 101 below.
  const prices = [{ ...first, salePrice, floorNum }, ...(body.type === 1 ? others : [])];
  return {
    ...item,
    itemId: String(body.type === 3 ? 101 : 101 + body.type),
    showCateId: body.type === 3 ? 1 : 2,
    unitId,
    unitName: units.find((unit) => isSame(unit.id, unitId))?.name ?? '套',
    minSalePrice: Math.min(...prices.map((price) => price.salePrice)),
    priceList: body.type === 3 ? [] : prices,
    packagePublishRelVoList: included(db, publishRelCreateFormList),
  };
}

/** A package's contents as the form reads them: by service, with the price's own id. */
const contentsOf = (db: Database, service: Service) =>
  (service.packagePublishRelVoList ?? []).map((content) => ({
    ...content,
    id: soldFor(db, content.priceList?.[0]?.id)?.id,
  }));

export const serviceProject: Handlers = {
  '/b/serviceproject/queryPageList': (call) => {
    // A missing or empty category list lets every category through. `isPackage` 1 asks for
    // packages, 0 for services and placements together; without it the type does not matter.
    const { showCateIdList, isPackage } = call.body;
    const rows = serviceItems(call.db).filter(
      ({ type, showCateId }) =>
        (!showCateIdList?.length || showCateIdList.some((id: any) => isSame(id, showCateId))) &&
        (isPackage === undefined || isSame(isPackage, type === 2 ? 1 : 0)),
    );
    return pageOf(matching(rows, { state: 'state', id: 'id' }, call), {
      sortInfos: [{ field: 'addTime', sort: 'desc' }],
      ...call.body,
    });
  },
  '/b/serviceproject/query': ({ db, body }) => {
    const held = findRow(serviceItems(db), body.id, '项目不存在');
    const [price] = held.priceList;
    return {
      ...held,
      salePrice: price?.salePrice,
      floorNum: price?.floorNum,
      voList: contentsOf(db, held),
    };
  },
  '/b/serviceproject/add': (call) => {
    // Drawn first, because `written` derives the new price's id from it.
    const id = newNumber(call.db);
    const added = { state: 1, addTime: Date.now() };
    serviceItems(call.db).push({ ...added, ...written(call, id), id } as Service);
    return null;
  },
  '/b/serviceproject/update': (call) => {
    const held = findRow(serviceItems(call.db), call.body.id, '项目不存在');
    // Changes the row in place, so the list needs no replacing. The held id comes last to undo the
    // one that arrives with the form.
    Object.assign(held, written(call, held.id, held), { id: held.id });
    return null;
  },
  /** Kinds of placement; or, when a price is asked for, the services that a package can include. */
  '/b/product/queryPageList': ({ db, body }) =>
    body.isHavingPrice
      ? pageOf(
          serviceItems(db).filter(
            ({ type, state, id }) =>
              type === 1 && state === 1 && !isSame(id, body.excludeProductId),
          ),
          body,
        )
      : pageOf(products(), body),
  '/b/product/updateState': ({ db, body }) => {
    findRow(serviceItems(db), body.id, '项目不存在').state = Number(body.state);
    return null;
  },
  '/b/itemunit/queryList': () => units,
  '/b/gallery/loadCleanServiceImagesByColor': ({ body }) => ({
    dataList: Array.from({ length: 12 }, (_, index) => ({
      imageUrl: samplePicture(`service-${body.colorType}-${index}.png`),
    })),
  }),

  '/b/product/dist/queryPageList': ({ db, body }) =>
    pageOf(
      serviceItems(db)
        .filter(({ type, name }) => type !== 3 && name.includes(body.nameLike ?? ''))
        .map((service, index) => ({
          ...service,
          ...(index % 3 === 0 && { couponPrice: 500 * (index + 1) }),
        })),
      body,
    ),
  '/b/dist/config/query': () => ({ isDistributor: true }),
};
