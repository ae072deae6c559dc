/*
 * Serves the orders that companies share, out of one stored array that is seeded with 66 rows and
 * then changed in place. Lists are narrowed by the filters and an optional test, turned by seenBy
 * into what the caller may see, and then paged. Calls on an existing order mostly go through
 * change, which looks the order up and hands it to a small function; ownOnly restricts some of
 * these to the publisher. The memberships kept in collaorderunion.ts decide which orders appear in
 * the alliance lists.
 */
import type { MergedOrder, OrderChannel, RecommendedResume } from '../../src/merged-orders/records';
import type { Id } from '../../src/services/request/sent';
import { isSame } from '../../src/services/values/isSame';
import { aunts } from './aunts';
import { company, employees, sampleUser, type Employee } from './company';
import { memberships } from './collaorderunion';
import { newNumber, stored, type Database } from './database';
import { ApiFailure, type ApiCall, type Handler, type Handlers } from './handlers';
import { places, type Worker } from './people';
import { cityNamed, metresBetween, placesIn } from './places';
import { publishers } from './publishers';
import { findRow, matching, newestFirst, pageOf, type Filters } from './rows';
import { dayText, HOUR, DAY, pick, samplePicture } from './sample';

/** Orders that companies share, with the workers whom other companies recommend for them. */

interface SharedOrder extends MergedOrder {
  id: number;
  addTime: number;
  publishUserId: Id;
  longitude: number;
  latitude: number;
  channelList: OrderChannel[];
  resumeList: RecommendedResume[];
  /** Who follows it. */
  followers: Id[];
}

/**
 * Except for CITY, keys are derived from positions in these lists, so inserting a value in the
 * middle renumbers those after it and changes the meaning of stored keys. ORDER_TYPE keys are
 * numbers, from 月嫂 as 1 to 催乳师 as 9; the other numbered ones are text.
 */
const dictionaries: Record<string, string[]> = {
  ORDER_TYPE: '月嫂 育儿嫂 住家保姆 白班保姆 养老护理 钟点工 做饭阿姨 护工 催乳师'.split(' '),
  SALARY_DESC: ['3000-5000元/月', '5000-8000元/月', '8000-12000元/月', '12000元以上/月', '面议'],
  QUICK_WORD: ['会做饭', '有爱心', '有健康证', '能住家', '普通话标准', '两年以上经验', '做事麻利'],
  CITY: ['杭州市', '南京市', '上海市', '宁波市', '苏州市', '合肥市'],
  REPORT_TYPE: ['虚假合单信息', '虚假简历', '骗取阿姨', '骗取订单', '联系方式无效', '其他'],
  RESUME_FEEDBACK: ['已查看', '有意向', '合适', '不合适', '待面试'],
  OFFICIAL_ACCOUNT_QR: [samplePicture('qrcode-official.png')],
};

/** Cities and conditions of reports go by their text; the others have numbers. */
const entriesOf = (type: string) =>
  (dictionaries[type] ?? []).map((value, index) => ({
    key: type === 'CITY' ? value : type === 'ORDER_TYPE' ? index + 1 : String(index + 1),
    value,
  }));

/**
 * The channel open to everyone. The hall list recognises it by its channelType of 0, and it
 * belongs to no alliance.
 */
const HALL: OrderChannel = { channelType: 0, unionId: null };
/** One for each type of order. */
const requirements = [
  '产妇预产期在下月中旬，需要 26 天月嫂，会做月子餐，有催乳经验优先。',
  '宝宝 3 个月，需要照顾宝宝日常起居、做辅食，有耐心，会简单早教。家里有老人搭手。',
  '四口之家 130 平，负责做饭和日常保洁，接送大宝上学，周末可休。',
  '两室一厅，早八点到晚六点，打扫卫生、洗衣熨烫，中午做一顿饭。',
  '照顾 82 岁老人，能自理，主要做三餐、陪伴散步，要求会做软烂的家常菜。',
  '每周二、周五下午各三小时，打扫两居室，擦窗和厨房要细致。',
  '只做晚饭两菜一汤，饭后收拾厨房。',
  '老人术后在家休养，需要夜间陪护，会翻身拍背、按时喂药。',
  '产后第 10 天，需要上门催乳三次，带好证件。',
];
const salaries = ['8000-12000元/月', '5000-8000元/月', '6500', '12000元以上/月', '面议'];

function recommended(db: Database, index: number, user: Employee): RecommendedResume {
  const { id, identity, skills, auntHeadPhoto } = pick(aunts(db), index * 3 + 5);
  // Even positions are recommendations by the user and odd ones by the first publisher, so an
  // order with two neighbouring positions has one of each.
  const ours = index % 2 === 0;
  const [other] = publishers;
  // A missing or unreadable age becomes 45 and a missing working life 0. The position also sets
  // the feedback: 0 has none yet, 1 has 已查看, 2 has 有意向.
  return {
    resumeUserId: id,
    name: identity.name,
    age: Number(identity.age) || 45,
    province: identity.nativePlaceProvince ?? '',
    workingLife: Number(skills.workingLife) || 0,
    auntHeadPhoto: auntHeadPhoto ?? '',
    composite: ['做饭', '带宝宝'],
    recommendUserId: ours ? user.id : other!.id,
    recommendUserName: ours ? user.name : other!.name,
    recommendUserPhone: ours ? user.phone : other!.phone,
    recommendTimeDesc: `${index + 1}小时前`,
    feedbackComment: pick(['', ...dictionaries.RESUME_FEEDBACK!], index),
  };
}

export const orders = stored<SharedOrder[]>((db) => {
  const user = findRow(employees(db), sampleUser);
  // The seeded alliance orders take their unionId from these, so the user belongs to each alliance
  // they name.
  const unions = memberships(db).filter(({ memberUserId }) => isSame(memberUserId, user.id));
  return Array.from({ length: 66 }, (_, index) => {
    // The user's own ones come first, in every state.
    const isOwn = index < 7;
    // The first other publisher has a whole page and more, the second three orders.
    const publisher = isOwn
      ? undefined
      : publishers[index < 32 ? 0 : index < 35 ? 1 : 2 + (index % 4)]!;
    // Every ninth order, at index 8, 17 and so on, lies in 南京市. Its address and coordinates must
    // then both come from far, or the distance would not fit the text.
    const isElsewhere = index % 9 === 8;
    const [district, street, longitude, latitude] = pick(places, index);
    const far = placesIn(cityNamed('南京市')!)[index % 3]!;
    // Each order is five hours older than the one before, so the array starts out newest first.
    // Index 0 is 20 minutes old, index 1 is 5 hours 20 minutes, and index 5 is the first one older
    // than a day.
    const at = Date.now() - index * 5 * HOUR - 20 * 60_000;
    const types = entriesOf('ORDER_TYPE');
    // The job text is picked with the same index * 2 + 1, which keeps it in step with the type:
    // index 0 takes the second entry of both lists, 育儿嫂 and the text on baby care. Both lists need
    // the same length and order for this to hold.
    const type = pick(types, index * 2 + 1);
    // Only indexes 1, 4, 7 and so on use the alliance, and dividing by three makes them walk
    // through the user's memberships in turn: 0, 1, 2.
    const union = pick(unions, Math.floor(index / 3));
    return {
      id: 710001 + index,
      orderType: Number(type.key),
      orderTypeComment: type.value,
      jobRequirements: pick(requirements, index * 2 + 1),
      province: isElsewhere ? '江苏省' : '浙江省',
      city: isElsewhere ? '南京市' : '杭州市',
      district: isElsewhere ? far.adname : district,
      address: isElsewhere ? far.name : pick(['翠苑小区', '万科金色家园', '城西银泰城'], index),
      houseNum: isElsewhere ? far.address : street,
      longitude: isElsewhere ? far.longitude : longitude,
      latitude: isElsewhere ? far.latitude : latitude,
      workDate: dayText(3 + (index % 20)),
      salaryDesc: String(1 + (index % 5)),
      salaryComment: pick(salaries, index),
      // The user's second one is shown to an alliance only.
      channelList: [
        ...(index === 1 ? [] : [HALL]),
        ...(index % 3 === 1 ? [{ channelType: 1 as const, unionId: union.unionId! }] : []),
      ],
      orderState: index === 2 || index % 13 === 12 ? 0 : 1,
      addTime: at,
      publishUserId: publisher?.id ?? user.id,
      // One came without the name of its publisher.
      publishUserName: index === 9 ? '' : (publisher?.name ?? user.name),
      publishUserPhone: publisher?.phone ?? user.phone,
      publishUserHeadImgUrl: publisher?.headImgUrl ?? user.headImgUrl,
      shopName: publisher?.shopName ?? user.shopName,
      companyName: publisher?.companyName ?? company(db).name,
      useSystemDate: publisher?.useSystemDate ?? 412,
      followers: index % 8 === 7 ? [user.id] : [],
      resumeList:
        index === 0
          ? Array.from({ length: 7 }, (_each, at) => recommended(db, at, user))
          : index % 4 === 3
            ? [recommended(db, index, user), recommended(db, index + 1, user)]
            : [],
    };
  });
});

function ageText(time: number): string {
  const age = Date.now() - time;
  // Ages are rounded down: 59 minutes counts as just published, 90 minutes shows as 1 hour and 47
  // hours as 1 day.
  if (age < HOUR) return '刚刚发布';
  return age < DAY ? `${Math.floor(age / HOUR)}小时前发布` : `${Math.floor(age / DAY)}天前发布`;
}

/** The order as the user gets it, with its distance from where he is. */
function seenBy({ body, user }: ApiCall) {
  // A call that sends no position is measured from 0, 0.
  const from = {
    longitude: Number(body.selfLongitude ?? 0),
    latitude: Number(body.selfLatitude ?? 0),
  };
  // The followers are taken off here, so the caller learns only through focus whether he follows
  // the order himself. The result is a new object, and the age, distance and resume count are
  // worked out afresh for each call instead of being stored.
  return ({ followers, ...order }: SharedOrder): MergedOrder & { distance: number } => ({
    ...order,
    distance: metresBetween(from, order),
    publishTimeDesc: ageText(order.addTime),
    resumeCount: order.resumeList.length,
    focus: followers.some((id) => isSame(id, user.id)),
  });
}

const isShownTo = (unionId: Id, { channelList }: SharedOrder) =>
  channelList.some((channel) => isSame(channel.unionId, unionId));

/**
 * A text names the order's field to compare with, while a function decides for itself where no
 * single field would do.
 */
const filters: Filters<SharedOrder> = {
  city: 'city',
  orderType: 'orderType',
  orderState: 'orderState',
  publishUserId: 'publishUserId',
  // An order can be in several alliances, so this looks through its channels.
  unionId: (unionId, order) => isShownTo(unionId, order),
  // A false value means no restriction, not orders that the user doesn't follow.
  focus: (isWanted, { followers }, user) =>
    !isWanted || followers.some((id) => isSame(id, user.id)),
};

/**
 * The extra test runs before seenBy because it works on the stored order. The default lets every
 * filtered order through.
 */
const ordersFor = (call: ApiCall, isAmong: (order: SharedOrder) => boolean = () => true) =>
  matching(orders(call.db), filters, call).filter(isAmong).map(seenBy(call));

/**
 * The body is spread last, so a sort order sent by the caller replaces the default of newest
 * first.
 */
const paged = (call: ApiCall, rows: MergedOrder[]) =>
  pageOf(rows, { sortInfos: newestFirst, ...call.body });

/** Orders of the alliances that the user is in. */
const ofUnions: Handler = (call) => {
  // Memberships are read at each call, so joining or leaving an alliance shows at once. An order
  // shared with two of the user's alliances is still listed once, and a unionId in the body
  // narrows the list through the filters.
  const own = memberships(call.db).filter(({ memberUserId }) => isSame(memberUserId, call.user.id));
  return paged(
    call,
    ordersFor(call, (order) => own.some(({ unionId }) => isShownTo(unionId!, order))),
  );
};

/**
 * Builds a handler that answers null after applying an edit to the stored order. The order may be
 * named by id or by orderId; id wins when both are sent.
 */
const change =
  (apply: (order: SharedOrder, call: ApiCall) => void): Handler =>
  (call) => {
    apply(findRow(orders(call.db), call.body.id ?? call.body.orderId, '该合单已被删除'), call);
    return null;
  };

const ownOnly = ({ publishUserId }: SharedOrder, { user }: ApiCall) => {
  // It throws instead of returning a result, so it must be called before the first write for the
  // order to stay untouched.
  if (!isSame(publishUserId, user.id)) throw new ApiFailure('只能操作自己发布的合单');
};

export const collaorder: Handlers = {
  '/b/collaorder/queryDictionary': ({ body }) => entriesOf(body.type),

  '/b/collaorder/queryPageList': (call) =>
    paged(
      call,
      ordersFor(call, ({ channelList }) => channelList.some(({ channelType }) => !channelType)),
    ),
  '/b/collaorder/queryPageListDefine': ofUnions,
  '/b/collaorder/queryPageListForUnionDetail': ofUnions,
  '/b/collaorder/queryOtherOrderList': (call) => ({
    orderList: paged(call, ordersFor(call)).dataList,
  }),
  '/b/collaorder/queryMyOrderList': (call) => {
    const { user, db } = call;
    // The two counts are taken from all orders, not from the filtered list, so they don't move
    // when the caller filters.
    const all = orders(db);
    // These values override any paging in the body and put up to 999 orders into a single page.
    return {
      orderList: pageOf(ordersFor(call), { ...call.body, pageNum: 0, pageSize: 999 }).dataList,
      publishOrderCount: all.filter(({ publishUserId }) => isSame(publishUserId, user.id)).length,
      focusOrderCount: all.filter(({ followers }) => followers.includes(user.id)).length,
      headImgUrl: user.headImgUrl,
      companyName: company(db).name,
      userName: user.name,
      useSystemDate: 412,
      notify: null,
    };
  },
  '/b/collaorder/queryAmount': ({ db, body }) => {
    const all = orders(db).filter((order) => isShownTo(body.unionId, order));
    // The first figure covers the last 24 hours up to now, not the calendar day.
    return {
      todayAmount: all.filter(({ addTime }) => Date.now() - addTime < DAY).length,
      allAmount: all.length,
    };
  },
  '/b/collaorder/queryResumeRecommendRecordPageList': ({ db }) =>
    pageOf(
      publishers.map(({ name }, index) => ({
        sourceUserName: name,
        targetUserName: pick(publishers, index + 1).name,
        resumeUserName: pick(aunts(db), index).identity.name,
      })),
    ),

  '/b/collaorder/query': (call) =>
    seenBy(call)(findRow(orders(call.db), call.body.id, '该合单已被删除')),
  '/b/collaorder/add': ({ db, body, user }) => {
    // An order without a channel would appear neither in the hall nor in an alliance.
    if (!body.channelList?.length) throw new ApiFailure('请选择渠道');
    // The body is spread first so that the id, state, publisher and empty lists set here win over
    // anything sent under the same names.
    orders(db).unshift({
      ...body,
      id: newNumber(db),
      orderState: 1,
      addTime: Date.now(),
      publishUserId: user.id,
      publishUserName: user.name,
      publishUserPhone: user.phone,
      publishUserHeadImgUrl: user.headImgUrl,
      shopName: user.shopName,
      companyName: company(db).name,
      useSystemDate: 412,
      followers: [],
      resumeList: [],
    });
    return null;
  },
  '/b/collaorder/update': change((order, call) => {
    ownOnly(order, call);
    // A form may send back the order as it was read. focus is worked out per user and must not be
    // stored, and an older resumeList would wipe out recommendations made in the meantime.
    const { resumeList: _, focus: _focus, ...fields } = call.body;
    // Restoring the id keeps the stored number even if the body carries it as text.
    Object.assign(order, fields, { id: order.id });
  }),
  '/b/collaorder/updateState': change((order, call) => {
    ownOnly(order, call);
    order.orderState = Number(call.body.orderState);
  }),
  '/b/collaorder/delete': change((order, call) => {
    ownOnly(order, call);
    // The stored array itself is shortened, so later reads no longer find the order.
    orders(call.db).splice(orders(call.db).indexOf(order), 1);
  }),
  '/b/collaorder/focus': change((order, { user }) => {
    order.followers = [...order.followers, user.id];
  }),
  '/b/collaorder/cancelFocus': change((order, { user }) => {
    // Focusing twice adds the id twice, but filtering removes every copy, so one cancel is enough.
    order.followers = order.followers.filter((id) => !isSame(id, user.id));
  }),
  '/b/collaorder/report': change(() => {}),

  '/b/collaorder/queryResumePageList': ({ db, body }) => {
    // Workers already recommended for this order are left out below. If no order matches, nothing
    // is held and only the name limits the choice.
    const held = orders(db).find(({ id }) => isSame(id, body.orderId))?.resumeList ?? [];
    const isOffered = ({ id, identity }: Worker) =>
      (identity.name ?? '').includes(body.nameLike ?? '') &&
      !held.some(({ resumeUserId }) => isSame(resumeUserId, id));
    // Filtering comes before paging, so pages are cut from the workers actually on offer. The
    // remaining page fields are passed on unchanged.
    const { dataList, ...page } = pageOf((aunts(db) as Worker[]).filter(isOffered), body);
    return {
      ...page,
      dataList: dataList.map(({ id, identity, skills, auntHeadPhoto, description }) => ({
        id,
        name: identity.name,
        auntHeadPhoto,
        age: identity.age,
        workingLife: skills.workingLife,
        nativePlaceProvince: identity.nativePlaceProvince,
        description: description?.description,
      })),
    };
  },
  '/b/collaorder/recommendResume': change((order, { body, user }) => {
    // New entries go behind the existing ones. Feedback and the list of workers on offer match by
    // resumeUserId, so each sent resume has to carry it; its nativePlaceProvince is stored as
    // province.
    order.resumeList = [
      ...order.resumeList,
      ...body.resumeList.map((resume: any) => ({
        ...resume,
        province: resume.nativePlaceProvince,
        composite: [],
        recommendUserId: user.id,
        recommendUserName: user.name,
        recommendUserPhone: user.phone,
        recommendTimeDesc: '刚刚',
        feedbackComment: '',
      })),
    ];
  }),
  '/b/collaorder/queryResumeDetail': ({ db, body }) => ({
    ...findRow(aunts(db), body.resumeUserId, '该简历不存在或已被撤回'),
    shopName: '邻里帮家政（城西店）',
    addUserName: '',
    recommendUserPhone: publishers[0]!.phone,
  }),
  '/b/collaorder/resumeFeedback': change((order, { body }) => {
    // The call sends a key from the dictionary, but the text is stored: "3" is kept as 合适.
    const { value } = entriesOf('RESUME_FEEDBACK').find(({ key }) => isSame(key, body.feedback))!;
    // Every entry for that worker gets the feedback, even if several people recommended the same
    // one.
    order.resumeList = order.resumeList.map((resume) =>
      isSame(resume.resumeUserId, body.resumeUserId)
        ? { ...resume, feedbackComment: value }
        : resume,
    );
  }),
};
