/*
 * Makes up the sample workers and the lists they are composed from. Nearly everything about a
 * worker follows from the position in the name list, so the same index gives the same person apart
 * from the dates, which are counted from today. createWorker first derives the values that several
 * fields share, then puts the record together; it takes the shop and the employee from the same
 * database, so those references fit the company. The finished list is kept through stored.
 */
import { dayjs } from '../../src/services/values/dates';
import type {
  AuntAddress,
  AuntIdentity,
  AuntRecord,
  AuntSkills,
} from '../../src/shared/worker/records';
import { ageOf, signOf, zodiacOf } from './birthdays';
import { employees, staffedShops } from './company';
import { stored, type Database } from './database';
import { dayAt, monthsAgo, pastTime, pick, pickSome, samplePicture } from './sample';

/** The workers that every resource refers to, as the résumé shows them. */

export interface Worker extends AuntRecord {
  id: number;
  phone: string;
  jobStatus: string;
  jobIntensionsList: string[];
  shopId: string;
  addUserId: string;
  addUserName: string;
  addTime: number;
  /**
   * The intersection makes the name a required string, whatever AuntIdentity itself demands of it.
   */
  identity: AuntIdentity & { name: string };
  address: AuntAddress;
  skills: AuntSkills;
}

/** Services that customers ask for and workers offer. */
export const serviceProducts = [
  '住家保姆',
  '白班保姆',
  '月嫂',
  '育儿嫂',
  '养老护理',
  '钟点工',
  '日常保洁',
  '做饭阿姨',
].map((name, index) => ({ id: String(1101 + index), name, itemId: String(301 + index) }));

/**
 * Longitude stands before latitude, and createWorker passes them on in that order as the location.
 * It also writes 杭州市 as the city of each address, so a new entry has to be a district of that
 * city.
 */
export const places = [
  ['西湖区', '翠苑街道文三路 398 号', 120.1239, 30.2795],
  ['拱墅区', '湖墅南路 186 号', 120.1532, 30.2908],
  ['上城区', '解放东路 29 号', 120.2071, 30.2474],
  ['滨江区', '江汉路 1515 号', 120.2036, 30.1996],
  ['余杭区', '文一西路 969 号', 120.0263, 30.2801],
  ['萧山区', '市心中路 288 号', 120.2706, 30.1791],
  ['临平区', '南苑街 103 号', 120.2992, 30.4192],
  ['钱塘区', '金沙大道 97 号', 120.3301, 30.3082],
] as const;

/**
 * Each province ends in 省, which createWorker cuts off for birthPlace and nativePlace: 安徽省 becomes
 * 安徽. The permanent address keeps the full form, 安徽省阜阳市.
 */
const homes = [
  ['安徽省', '阜阳市'],
  ['河南省', '信阳市'],
  ['浙江省', '衢州市'],
  ['四川省', '南充市'],
  ['湖南省', '衡阳市'],
  ['江西省', '上饶市'],
  ['江苏省', '盐城市'],
  ['湖北省', '黄冈市'],
  ['贵州省', '遵义市'],
  ['甘肃省', '天水市'],
] as const;

/**
 * The position of a name is the worker's index, from which id, phone, shop, birthday and the rest
 * are derived. Append rather than insert, because a name put in the middle shifts everybody behind
 * it; the women must also stay in front of the men.
 */
const workerNames =
  '王桂兰 张丽萍 刘秀英 陈美华 杨春梅 赵红霞 黄玉珍 周小燕 吴凤英 徐爱华 孙丽娟 胡秋菊 朱海燕 高金凤 林月娥 何素芬 郭玉兰 马春花 罗翠萍 梁慧敏 宋桂芳 郑冬梅 谢雪琴 韩玉梅 唐秀珍 冯彩霞 于淑芬 董小红 萧艳玲 程玉华 曹建英 袁美玲 邓春燕 许翠兰 傅月琴 沈桂珍 曾丽华 彭秀兰 吕红梅 苏玉芳 卢巧云 蒋菊香 蔡金花 贾素珍 丁雪梅 魏凤霞 薛玉琴 叶春香 阎淑珍 余爱萍 潘美芳 杜秋霞 戴小兰 夏桂花 钟玉英 汪志强 田建军 任国华 姜海涛 范卫东'.split(
    ' ',
  );
/**
 * Index of the first man. Of the 60 names, 0 to 54 are women and 55 to 59 are men, so this has to
 * move when a woman is added.
 */
const FIRST_MAN = 55;

const skillNames = ['做饭', '打扫卫生', '带宝宝', '照顾老人', '月子餐', '早教', '收纳整理', '熨烫'];
const certificates = ['健康证', '母婴护理证', '育婴师证', '家政服务员证', '营养师证', '养老护理证'];
const introductions = [
  '做事细心有条理，做得一手家常菜，和雇主相处融洽。',
  '从事家政多年，照顾过三位高龄老人，有耐心，能熬夜。',
  '喜欢孩子，熟悉辅食制作和早教游戏，带过双胞胎。',
  '手脚麻利，收纳整理有方法，熟悉各种家电和清洁剂。',
];
const jobs = [
  ['住家保姆', '在杭州一户三口之家做住家保姆，负责三餐、保洁和接送孩子。'],
  ['养老护理', '照顾一位八十岁的老人，负责起居、用药提醒和康复散步。'],
  ['月嫂', '负责新生儿护理和产妇月子餐，雇主续签一个月。'],
] as const;

/** Levels that the company ranks its workers by, with their usual salary. */
export const workerLevels = [
  ['初级', '5500'],
  ['中级', '7000'],
  ['高级', '9000'],
  ['金牌', '12000'],
].map(([name, salary], index) => ({ id: 601 + index, name: name!, salary: salary! }));

/**
 * Lower end of the expected salary. The upper end is 2000 more, as in 6000 to 8000, except when
 * the index divides by four, where it is null.
 */
const salaries = [6000, 6500, 7000, 8000, 9500, 12000];

/** An identity number of a place that does not exist, with its check character. */
export function identityNumber(birthday: string, sex: number, index: number): string {
  // The last of these three digits tells the sex, odd for 1 and even for 2. Doubling the index
  // keeps that parity free: index 57 with sex 1 gives 115, index 3 with sex 2 gives 006. The
  // largest result is 999, so it never grows past three digits.
  const order = String(((index * 2) % 1000) + (sex % 2)).padStart(3, '0');
  // Six digits of place, eight of birthday and three of order make the 17 that the weights below
  // expect, so the birthday must come as YYYY-MM-DD with zeros filled in.
  const digits = `990000${birthday.replaceAll('-', '')}${order}`;
  const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
  const sum = weights.reduce((total, weight, at) => total + weight * Number(digits[at]), 0);
  // The remainder selects the check character. For 1990-01-10, sex 2 and index 0 the digits are
  // 99000019900110000, the weighted sum is 228, the remainder 8, and the character 4.
  return digits + '10X98765432'[sum % 11];
}

export function createWorker(db: Database, index: number, name: string, sex: number): Worker {
  // Ages run from 30 to 55. As 7 and 26 share no factor, 26 workers in a row all differ in age;
  // index 3 gives 51.
  const age = 30 + ((index * 7) % 26);
  const year = dayjs().year() - age;
  // Months stay within 1 to 9 and days within 10 to 27. That is why the birthday can put a fixed 0
  // before the month and none before the day, and why each date exists. Index 12 gives 04-22.
  const month = 1 + (index % 9);
  const day = 10 + (index % 18);
  const birthday = `${year}-0${month}-${day}`;
  const shop = pick(staffedShops(db), index);
  // Only an employee of the chosen shop with state 1 can have added the worker. The id and name
  // are read below without a check, so a staffed shop needs at least one such employee.
  const staff = pick(
    employees(db).filter(({ shopId, state }) => shopId === shop.id && state === 1),
    Math.floor(index / 3),
  );
  const [province, city] = pick(homes, index);
  const [district, street, longitude, latitude] = pick(places, index);
  // Between 1 and 14 years, so that dividing by four always lands on one of the four levels: index
  // 0 has 1 year and is 初级, index 5 has 12 years and is 金牌. A range reaching 16 would point past
  // the list.
  const years = 1 + ((index * 5) % 14);
  const level = workerLevels[Math.floor(years / 4)]!;
  const salary = pick(salaries, index);
  // The drawing table in pictures.ts goes by this prefix and takes the number behind it to vary
  // the portrait.
  const photo = samplePicture(`${sex === 2 ? 'woman' : 'man'}-${index}.jpg`);
  // The work experiences run backwards without overlapping: the first lasts from 14 months ago to
  // 1 month ago, the second from 28 to 15.
  return {
    id: 10001 + index,
    phone: `1381000${String(index + 1).padStart(4, '0')}`,
    jobStatus: pick(['待岗', '上工中', '待岗', '培训中', '上工中', '休假'], index),
    workTime: pick(['住家', '不住家', '全天', '不限'], index),
    jobIntensionsList: pickSome(serviceProducts, index, 1 + (index % 3)).map((each) => each.name),
    auntHeadPhoto: photo,
    completionDegree: `${70 + ((index * 11) % 31)}%`,
    followFlag: index % 7 ? 0 : 1,
    warningCommentFlag: index === 12 ? 1 : 0,
    recommendFlag: index % 9 ? 0 : 1,
    goodsNo: `G${10001 + index}`,
    shopId: shop.id,
    shopName: shop.name,
    addUserId: staff.id,
    addUserName: staff.name,
    addTime: dayAt(-index * 6 - 2, '14:20'),
    updateTime: pastTime(index % 20, `0${7 + (index % 3)}:${10 + (index % 50)}`),
    identity: {
      name,
      sex,
      age: ageOf(birthday),
      birthday,
      idcard: identityNumber(birthday, sex, index),
      nation: index % 13 === 5 ? '土家族' : '汉族',
      chineseZodiac: zodiacOf(year),
      constellation: signOf(month, day),
      nativePlaceProvince: province,
      nativePlaceCity: city,
      birthPlace: province.replace('省', ''),
      permanentAddress: province + city,
      imgUrl: samplePicture('paper-居民身份证.jpg'),
    },
    detail: {
      education: pick(['初中以上', '高中以上', '小学以上', '本科以上'], index),
      married: index % 8 ? '已婚' : '离异',
      religion: '无',
      height: String(155 + (index % 15) + (sex === 1 ? 12 : 0)),
      weight: String(50 + (index % 14) + (sex === 1 ? 12 : 0)),
      bloodType: pick(['A型', 'B型', 'O型', 'AB型'], index),
      emergencyPhone: `1382000${String(index + 1).padStart(4, '0')}`,
      visa: '',
      nativePlace: province.replace('省', ''),
    },
    address: {
      province: '浙江省',
      city: '杭州市',
      district,
      address: street,
      houseNumber: `${1 + (index % 12)} 幢 ${1 + (index % 20)}0${1 + (index % 4)} 室`,
      location: [longitude, latitude],
    },
    skills: {
      workingLife: years,
      composite: pickSome(skillNames, index, 3 + (index % 3)),
      language: index % 5 ? ['普通话'] : ['普通话', '四川话'],
      auntCert: pickSome(certificates, index, 1 + (index % 3)),
      salaryLevel: String(level.id),
      salaryLevelValue: level.name,
      salaryLevelShowFlag: index % 3 ? 1 : 0,
      minExpectSalary: String(salary),
      maxExpectSalary: index % 4 ? String(salary + 2000) : null,
      expectSalaryType: index % 4 ? 0 : 1,
      expectSalaryShowFlag: 1,
      sittingMonthNum: index % 8 === 2 ? String(8 + (index % 60)) : '',
      cuisine: ['本地菜', pick(['川菜', '浙江菜', '面食', '煲汤'], index)],
      cookAble: '很好',
      mandarinAble: '标准',
    },
    description: { description: pick(introductions, index) },
    photoVideo: {
      photos: [photo, samplePicture(`room-${index}.jpg`), samplePicture(`room-${index + 1}.jpg`)],
      videos: index % 5 === 2 ? [samplePicture(`room-${index}.mp4`)] : [],
      certPhotos: pickSome(certificates, index, 1 + (index % 3)).map((each) =>
        samplePicture(`paper-${each}.jpg`),
      ),
      innerPhotos: [],
    },
    evalSummary: { evalAvgScore: 3 + (index % 3) },
    lqResume: { syncState: index === 0 ? 0 : 1 },
    workingExperiencesList: pickSome(jobs, index, 1 + (index % 2)).map(
      ([serviceName, text], job) => ({
        serviceName,
        startTime: monthsAgo(14 * (job + 1)),
        endTime: monthsAgo(14 * job + 1),
        selfDefineTime: job ? '' : '至今',
        experienceDiscription: text,
      }),
    ),
    trainExperiencesList:
      index % 3
        ? []
        : [
            {
              startTime: monthsAgo(40),
              endTime: monthsAgo(39),
              selfDefineTime: '',
              experienceDiscription: '参加门店岗前培训，学习收纳、烹饪与安全知识，考核合格。',
            },
          ],
    familyMemberList: [
      {
        relation: '配偶',
        name: pick(sex === 2 ? ['李建国', '王志明', '张永福'] : ['刘玉芬', '陈巧珍'], index),
        phone: '',
        age: String(age + 2),
        company: '',
        job: '务工',
      },
    ],
  };
}

export const workers = stored<Worker[]>((db) =>
  workerNames.map((name, index) => createWorker(db, index, name, index < FIRST_MAN ? 2 : 1)),
);
