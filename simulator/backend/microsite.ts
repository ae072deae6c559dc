/*
 * Keeps what each shop has set up for its web site, gives the hosted page its content and reports
 * on the visitors. What belongs to the site alone lies in two maps by shop id, templates and
 * siteTexts, while address, phone, logo and theme colour lie on the shop's own row. Saving
 * therefore splits a request between the two, and reading joins them again. All saves end in
 * merge, which writes for the shop of the user who calls. Visitors are a list of their own, joined
 * with the leads when a page is read.
 */
import { dayjs } from '../../src/services/values/dates';
import type {
  MicrositeVisitor,
  ShopPicInfo,
  ShopTemplate,
} from '../../src/marketing/microsite/records';
import { isSame } from '../../src/services/values/isSame';
import type { Id } from '../../src/services/request/sent';
import { aunts } from './aunts';
import { shops, type Shop } from './company';
import { stored, type Database } from './database';
import { withoutLogin, type ApiCall, type Handlers } from './handlers';
import { customers, leads } from './leads';
import type { Worker } from './people';
import { findRow, pageOf } from './rows';
import { dayAt, monthsAgo, pick, samplePicture, weeksAgo } from './sample';
import type { ShopTemplateChoices } from '../../src/shared/microsite/api';

/** The shops' own web sites: how they look, what they tell, and who has seen them. */

const choices: ShopTemplateChoices = {
  colorList: [
    ['商务蓝', '#3271F6', '#EAF1FE'],
    ['温馨橙', '#F76E3C', '#FEF0EA'],
    ['清新绿', '#36C17B', '#EAF9F1'],
    ['喜庆红', '#E5484D', '#FDECEC'],
    ['优雅紫', '#8E5CF0', '#F3EDFE'],
    ['活力黄', '#F5A623', '#FEF6E8'],
  ].map(([name, themeColor, bgColor], index) => ({ id: 1 + index, name, themeColor, bgColor })),
  bannerList: [
    '安心到家-把家交给放心的人',
    '金牌月嫂-持证上岗',
    '日常保洁-焕然一新',
    '养老护理-细心陪伴',
  ].map((title) => ({ url: samplePicture(`shoptempbanner-${title}.png`) })),
};

/**
 * Makes one record for each shop that exists when the map is built. Shops that come later are not
 * in it, so whoever reads must expect undefined.
 */
const byShop = <Record>(make: (shop: Shop) => Record) =>
  stored((db) => new Map(shops(db).map((shop) => [shop.id, make(shop)])));

/**
 * The theme colour is missing on purpose, as templateOf takes it from the shop. The first banner
 * is the very object from choices: replace the list rather than change a banner in place, or the
 * choices change too.
 */
const templates = byShop<ShopTemplate>((shop) => ({
  id: shop.id,
  bgColor: '#EAF1FE',
  bannerList: [choices.bannerList![1]!, { url: samplePicture('room-3.jpg') }],
  allAdvantageList: [
    '商务部诚信企业',
    '省级家政服务示范单位',
    '十年老店',
    '全员持证',
    '先行赔付',
    '24 小时客服',
  ],
  advantageList: ['省级家政服务示范单位', '十年老店'],
  comment: 1,
  knowledge: 1,
  showAuntRule: 2,
  showAuntIdList: [10001, 10002, 10003],
  auntModuleRule: 1,
  auntModuleIdList: [],
}));

/**
 * The lists below show the numbers in use: photoType 5 for honours, 6 for evaluations, 7 for
 * surroundings, and mediaType 2 for the film.
 */
const picture = (name: string, photoType: number, mediaType = 1) => ({
  photoUrl: samplePicture(name),
  mediaType,
  photoType,
});

const siteTexts = byShop<ShopPicInfo>(({ name }) => ({
  introduction: `${name}成立于 2014 年，为杭州家庭提供月嫂、育儿嫂、养老护理和保洁服务。`,
  serviceGuarList: ['严选阿姨', '背景调查', '意外保险'],
  shareWriting: `${name}，把家交给放心的人，点击查看阿姨和服务`,
  honorPicList: [picture('paper-诚信企业.jpg', 5), picture('paper-示范单位.jpg', 5)],
  evalPicList: [picture('room-6.jpg', 6)],
  envPicList: [picture('room-1.jpg', 7), picture('room-2.jpg', 7), picture('video-1.mp4', 7, 2)],
}));

/** A shop that was added later has no record before its first save. */
function merge<Record extends object>(
  table: ReturnType<typeof byShop<Record>>,
  { db, user }: ApiCall,
  fields: Record,
) {
  const held = table(db).get(user.shopId) ?? { id: user.shopId };
  // Only the fields that were sent are replaced: saving { comment: 2 } leaves the advantages as
  // they were. The set matters for a first save, when held is a new object that the map doesn't
  // know yet.
  table(db).set(user.shopId, Object.assign(held, fields));
  return null;
}

/** The address, phone and logo are the shop's own; the rest is told by its site alone. */
function updateSite(call: ApiCall) {
  const { address, tel, logoUrl, ...texts } = call.body;
  // Object.assign copies undefined as well, so a request without a phone would wipe the shop's.
  // Only undefined is dropped; an empty text or null is still saved and clears the field.
  const given = Object.entries({ address, tel, logoUrl }).filter(
    ([, value]) => value !== undefined,
  );
  Object.assign(findRow(shops(call.db), call.user.shopId), Object.fromEntries(given));
  return merge(siteTexts, call, texts);
}

/** The colour is the shop's own, which its settings change too. */
function mergeTemplate(call: ApiCall) {
  // Taken out of the rest so that the template never holds a second colour that could differ from
  // the shop's. Unlike the address in updateSite, an empty colour is ignored and can't clear the
  // old one.
  const { themeColor, ...template } = call.body;
  if (themeColor) findRow(shops(call.db), call.user.shopId).themeColor = themeColor;
  return merge(templates, call, template);
}

function templateOf(db: Database, shopId: unknown): ShopTemplate | undefined {
  // The map's keys are texts while a request may send the id as a number, hence String. What goes
  // out is a copy, so putting the colour on it leaves the held template alone.
  const template = templates(db).get(String(shopId));
  return template && { ...template, themeColor: findRow(shops(db), shopId).themeColor as string };
}

/** In the order of the choice. */
const workersOf = (db: Database, ids?: Id[] | null): Worker[] =>
  (ids ?? []).flatMap((id) => aunts(db).find((aunt) => isSame(aunt.id, id)) ?? []);

const sources = ['微信好友', '朋友圈', '小程序码'];
const nickNames = ['晴天', '小桥流水', '', 'Lily', '木子李', '平安是福', '海阔天空'];
const VISITS = 34;

const visitors = stored<MicrositeVisitor[]>((db) =>
  Array.from({ length: VISITS }, (_, index) => {
    const customer = pick(customers(db), index);
    // The square makes visits dense lately and rare long ago: 125 minutes back for index 1, a
    // little over two days for 5, about 94 days for 33. The list is thus already sorted, newest
    // first.
    const seen = dayjs().subtract(index * index * 125, 'minute');
    // Every fifth visitor, from index 1 on, is known without a name or phone. Such a one can't
    // have a lead either: index 6 has none although 6 is divisible by 3.
    const hasPhone = index % 5 !== 1;
    return {
      id: `V${index + 1}`,
      nickName: pick(nickNames, index),
      customerName: hasPhone ? customer.customerName : '',
      phone: hasPhone ? customer.customerPhone : '',
      headImgUrl: index % 4 === 2 ? '' : samplePicture(`woman-${index + 40}.jpg`),
      province: index % 6 === 4 ? '' : '浙江省',
      city: index % 6 === 4 ? '' : '杭州市',
      day: seen.format('YYYY-MM-DD'),
      time: seen.format('HH:mm'),
      source: pick(sources, index),
      addTime: seen.valueOf(),
      clueVo: hasPhone && index % 3 === 0 ? { id: customer.id, state: customer.state } : null,
    };
  }),
);

export const microsite: Handlers = {
  '/b/shop/queryPicInfo': (call) => {
    const { address, tel } = findRow(shops(call.db), call.user.shopId);
    // Spreading undefined adds nothing, so a shop without saved texts still gets its address and
    // phone.
    return { address, tel, ...siteTexts(call.db).get(call.user.shopId) };
  },
  '/b/shop/updateShopAndMedia': updateSite,

  /** For the hosted page, whose readers have no login. */
  '/sim/site': withoutLogin(({ db, body }) => {
    const shop = shops(db).find(({ id }) => id === body.shop);
    if (!shop) return null;
    const template = templateOf(db, shop.id) ?? {};
    // Rule 2 shows the workers chosen by hand, 3 shows none, and any other value, or no template,
    // the first nine. Number is there because a saved rule may have come as a text.
    const isByHand = Number(template.showAuntRule) === 2;
    const recommended = isByHand ? workersOf(db, template.showAuntIdList) : aunts(db).slice(0, 9);
    // Workers go out as photos only. The empty list makes flatMap drop those who have none, so
    // fewer than nine may appear.
    return {
      name: shop.name,
      themeColor: template.themeColor,
      advantages: template.advantageList,
      introduction: siteTexts(db).get(shop.id)?.introduction,
      banners: template.bannerList?.map(({ url }) => url),
      workers:
        Number(template.showAuntRule) === 3
          ? []
          : recommended.flatMap(({ auntHeadPhoto }) => auntHeadPhoto || []),
    };
  }),

  '/b/shoptemplate/queryChooseConfVo': () => choices,
  '/b/shoptemplate/query': ({ db, body }) => templateOf(db, body.shopId),
  '/b/shoptemplate/setting': mergeTemplate,
  '/b/shoptemplate/secondSetting': mergeTemplate,
  '/b/shoptemplate/secondThreeSetting': (call) => merge(siteTexts, call, call.body),
  /** As a site's readers see the workers. */
  '/c/aunt/list': ({ db, body }) => {
    // The name is put on copies, so the held workers stay unchanged. Ids that match nobody are
    // left out without a failure.
    const dataList = workersOf(db, body.idList).map((aunt) => ({
      ...aunt,
      name: aunt.identity.name,
    }));
    return pageOf(dataList, { pageSize: dataList.length });
  },

  '/b/microwebsitevisit/queryCount': ({ db }) => {
    // Noon stands for the whole day, well away from its borders: a visit today at 00:10 counts as
    // 12:00 today and is in, one yesterday at 23:50 counts as 12:00 yesterday and is out.
    const since = (time: number) =>
      visitors(db).filter(({ day }) => dayjs(`${day} 12:00`).valueOf() >= time).length;
    return {
      currentDayNum: since(dayAt(0, '00:00')),
      currentWeekNum: since(weeksAgo(0)),
      currentMonthNum: since(monthsAgo(0)),
      total: visitors(db).length,
    };
  },
  '/b/microwebsitevisit/queryPageList': ({ db, body }) => {
    const page = pageOf(visitors(db), body);
    const dataList = page.dataList.map((visitor) => {
      // A lead made from this visit takes the place of the sample's clueVo. It is looked up at
      // each reading, and only for the rows of the page, so the state shown is the lead's present
      // one.
      const made = leads(db).find(
        (lead) => 'visitOpenId' in lead && lead.visitOpenId === visitor.id,
      );
      return made ? { ...visitor, clueVo: { id: made.id, state: made.state } } : visitor;
    });
    return { ...page, dataList };
  },
};
