import { southProvinces } from './auntQuery';
import { stored } from './database';
import { withoutEnvelope, type Handlers } from './handlers';
import regions from './data/regions.json';
import { serviceProducts, workerLevels } from './people';
import { adding, listing, pageOf, updating } from './rows';
import { dayAt } from './sample';

/** What the résumé's choosers and filters offer. */

const rows = (texts: string, first = 0) =>
  texts.split(' ').map((text, index) => ({ text, value: String(first + index) }));

const texts = (all: string) => all.split(' ');

const provinces = regions.map(({ id, name }) => ({ text: name, id }));
const isSouthern = ({ text }: { text: string }) => southProvinces.includes(text);

const zodiacs = '鼠 牛 虎 兔 龙 蛇 马 羊 猴 鸡 狗 猪';
const workTimes = '住家 不住家 全天 上午 下午 不限';

/** A text and its key, by whose first letter lists are grouped. */
const nations = (
  '汉族haz 壮族wz 满族mz 回族hz 苗族mz 维吾尔族wwez 土家族tjz 彝族yz 蒙古族mgz 藏族zz 布依族byz ' +
  '侗族dz 瑶族yz 朝鲜族cxz 白族bz 哈尼族hnz 哈萨克族hskz 黎族lz 傣族dz 畲族sz 傈僳族lsz 仡佬族zlz ' +
  '东乡族dxz 高山族gsz 拉祜族lzz 水族sz 佤族zz 纳西族nxz 羌族qz 土族tz 仫佬族nlz 锡伯族xbz'
)
  .split(' ')
  .map((row) => row.match(/^(.*?)([a-z]+)$/)!)
  .map(([, text, pinyin]) => ({ value: '', text: text!, pinyin: pinyin! }));

const optionSet = {
  constellation: texts(
    '白羊座 金牛座 双子座 巨蟹座 狮子座 处女座 天秤座 天蝎座 射手座 摩羯座 水瓶座 双鱼座',
  ),
  chineseZodiac: texts(zodiacs),
  ChineseZodiacList: rows(zodiacs, 1),
  workTimeList: texts(workTimes),
  workTimeItems: rows(workTimes),
  education: rows('不限 小学以上 初中以上 高中以上 本科以上'),
  marriedList: rows('未婚 已婚 离异 丧偶'),
  religionTextList: texts('无 佛教 基督教 天主教 伊斯兰教 犹太教 印度教 其他'),
  bloodTypeList: rows('A型 B型 O型 AB型'),
  languageList: rows('普通话 本地方言 四川话 上海话 东北话 广东话 客家话 闽南话 英语 日语 韩语'),
  evalList: rows(
    '素质高 好沟通 人品好 脾气好 形象好 干净利索 热情开朗 性格温和 老实本分 做饭好吃 有耐心',
  ),
  jobStatusList: rows('待岗 上工中 培训中 休假 黑名单 转行'),
  sexList: [
    { text: '女', value: 2 },
    { text: '男', value: 1 },
  ],
  ageList: [
    [18, 30],
    [31, 40],
    [41, 45],
    [46, 50],
    [51, 55],
    [56, 60],
  ].map((value) => ({ text: `${value.join('-')}岁`, value })),
  nationList: nations,
  southProvince: provinces.filter(isSouthern),
  northProvince: provinces.filter((province) => !isSouthern(province)),
};

const lists: Record<string, unknown[]> = {
  commentWarning: texts('偷盗财物 虐待老人 虐待儿童 伪造证件 私自跳单 频繁请假 临时毁约 传染疾病'),
  bankList: rows(
    '中国工商银行 中国农业银行 中国银行 中国建设银行 交通银行 招商银行 中国邮政储蓄银行 中信银行 ' +
      '浦发银行 兴业银行 杭州银行 宁波银行',
  ).map(({ text }) => ({ text, value: text })),
};

export const levels = stored(() =>
  workerLevels.map((level, index) => ({ ...level, addTime: dayAt(-600 + index) })),
);

export const products = () =>
  serviceProducts.map((product) => ({
    ...product,
    isMonthWoman: product.name === '月嫂' ? 1 : 0,
  }));

const isCleaning = ({ name }: { name: string }) => /保洁|钟点|做饭/.test(name);

export const auntOptions: Handlers = {
  '/core/auntcommonoption/getCommonOption': withoutEnvelope(() => optionSet),
  /** One list, as JSON text. */
  '/core/auntcommonoption/getCommonOptionByType': ({ body }) =>
    JSON.stringify(lists[body.type] ?? []),

  '/b/product/queryDictionary': ({ body }) =>
    pageOf(Number(body.showCateId) === 2 ? products().filter(isCleaning) : products(), {
      pageSize: 500,
      ...body,
    }),
  '/b/item/queryPageList': listing(products, {}, { pageSize: 500 }),

  '/b/auntlevel/queryPageList': listing(levels),
  '/b/auntlevel/add': adding(levels),
  '/b/auntlevel/update': updating(levels),
};
