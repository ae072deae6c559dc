/*
 * Makes up the course catalogue, the cloud classrooms and the comments that the other course
 * modules read and change. The course function fills in the common fields, and the builders for
 * recorded, package, owner and live courses override them with their own. Values follow from the
 * index of a row, so prices, categories and shelf states come round in a fixed pattern that covers
 * the edge cases. Classrooms are kept in a list of their own and are not part of courseRows.
 */
import type { CloudClassroom, CourseComment, CourseRecord } from '../../src/training/records';
import { stored } from './database';
import { agencies } from './examSamples';
import { workers } from './people';
import { platformAccount } from './platformBook';
import { DAY, dayAt, dayText, HOUR, pastTime, pick, samplePicture } from './sample';

/** Courses that the platform offers to the company, for its students or for its owner. Money is fen. */

export interface Course extends CourseRecord {
  id: number;
  name: string;
  /**
   * The builders below use 1 for recorded, 2 for live, 3 for classrooms, 4 for owners and 5 for
   * packages. Other modules filter by these numbers.
   */
  type: number;
  salePrice: number;
  lessonCount: number;
  /**
   * Live courses and classrooms are built without one, so they drop out of a search by category.
   */
  cateId?: number;
  rank: number;
  /** When the company has bought it, and last looked at it. */
  buyTime?: number;
  /**
   * Written when the owner opens the course, and what puts it on the list of browsed ones.
   */
  browseTime?: number;
}

/**
 * The ids run from 1 to 7 for students and from 21 to 24 for owners. The category tables further
 * down refer to them by number, so a new name belongs at the end of its group.
 */
export const categories = [
  ...'母婴护理 育儿早教 养老护理 家政服务 烹饪营养 整理收纳 职业素养'
    .split(' ')
    .map((name, index) => ({ id: 1 + index, name, cateType: 1 })),
  ...'门店经营 客户签单 招聘留人 短视频获客'
    .split(' ')
    .map((name, index) => ({ id: 21 + index, name, cateType: 2 })),
];
const ownerCategories = categories.filter(({ cateType }) => cateType === 2);

const film = samplePicture('lesson.mp4');
const lessonNames = ['课程导学', '岗位与职责', '操作要点', '常见问题', '实操示范', '案例讲解'];

/** The first two lessons may be tried, the rest are locked where `isSold`. */
const chaptersOf = (id: number, lessonCount: number, isSold: boolean) =>
  ['入门', '进阶'].map((name, chapter) => ({
    id: id * 10 + chapter,
    name: `${name}篇`,
    lessons: Array.from(
      { length: Math.floor(lessonCount / 2) + (chapter ? 0 : lessonCount % 2) },
      (_, index) => ({
        id: id * 100 + chapter * 50 + index,
        name: pick(lessonNames, index + chapter),
        isLock: isSold && (chapter > 0 || index > 1),
        free: isSold && (chapter > 0 || index > 1) ? 2 : 1,
        videoUrl: film,
        timeLength: 312 + index * 95,
      }),
    ),
  }));

const subTitles = [
  '零基础也能学会，配套实操示范',
  '二十年一线讲师授课，学完即可上岗',
  '',
  '跟着案例学，随时回看，长期有效，附赠练习题与讲义',
];

/** A price of 0 makes a course free. */
function course(
  id: number,
  index: number,
  fields: Pick<Course, 'name' | 'type' | 'salePrice'> & Partial<Course>,
): Course {
  // Without a count of its own a course gets 4, 6, 8, 10 or 12 lessons by its index, so index 3
  // gives 10. chaptersOf then splits them over two chapters, and an odd one goes to the first.
  const lessonCount = fields.lessonCount ?? 4 + (index % 5) * 2;
  // A price decides both the sale mode and the locks. The caller's fields are spread last in the
  // result, so a live course can replace the generated chapters with an empty list.
  const isSold = fields.salePrice > 0;
  return {
    id,
    rank: index,
    subTitle: pick(subTitles, index),
    coverUrl: index % 9 === 8 ? '' : samplePicture(`course-${index}.jpg`),
    saleMode: isSold ? 2 : 1,
    marketPrice: fields.salePrice * 2,
    costPrice: Math.round(fields.salePrice * 0.4),
    minSalePrice: Math.round(fields.salePrice * 0.5),
    maxSalePrice: fields.salePrice * 3,
    studyCount: 1280 - index * 17,
    lessonCount,
    introduction:
      '课程由浅入深，讲清岗位要求、操作步骤与沟通技巧。\n每节课后都有要点小结，学员可以反复观看。',
    bargraphs: [samplePicture(`room-${index % 6}.jpg`), samplePicture('poster-1-2.jpg')],
    chapters: chaptersOf(id, lessonCount, isSold),
    ...fields,
  };
}

const topics = '新生儿洗护 月子餐制作 产后康复 辅食添加 老人助浴 家电清洁 衣橱整理 服务礼仪'.split(
  ' ',
);
/** The categories of the topics, by their place. */
const topicCategories = [1, 5, 1, 2, 3, 4, 6, 7];
/**
 * Categories of the first four exam courses, by place. Recorded courses after them fall back to 1
 * while they are among the first 16.
 */
const examCategories = [1, 1, 3, 4];
const maternity = '新生儿洗护 产后康复 母乳喂养 新生儿抚触 月子护理'.split(' ');
/**
 * In fen, so 19900 is 199 yuan. The 0 gives a free course in each round of six.
 */
const prices = [19900, 990, 0, 36800, 9900, 128000];

/** In turn: own price, not offered yet, at the platform's price, taken off the shelf. */
const shelfEntry = (index: number, salePrice: number, marketPrice: number) =>
  [
    { state: 1, adjustPrice: 2000, salePrice, marketPrice: marketPrice + 2000 },
    undefined,
    { state: 1, adjustPrice: 0, salePrice, marketPrice: 0 },
    { state: 0, adjustPrice: 0, salePrice, marketPrice: 0 },
  ][index % 4];

/**
 * The ids run from 840001 to 840034 and must stay below 841001, where the packages begin, because
 * courses are looked up by id across the joined list.
 */
const RECORDED = 34;

/** The first prepare for exams; then one category fills pages. */
const recorded = (): Course[] =>
  Array.from({ length: RECORDED }, (_, index) => {
    const salePrice = pick(prices, index);
    // Undefined once the index passes the end of the exam courses. The name then comes from the
    // topic, and certs is empty.
    const exam = agencies[0]!.courses[index];
    const isMaternity = index < 16;
    const topic = pick(isMaternity ? maternity : topics, index);
    return course(840001 + index, index, {
      name: exam ? `${exam.name}线上精品课` : `${topic}专项课`,
      type: 1,
      cateId: isMaternity ? (examCategories[index] ?? 1) : pick(topicCategories, index),
      salePrice,
      productDock: shelfEntry(index, salePrice, salePrice * 2),
      certs: exam && index % 2 === 0 ? [{ name: `${exam.name}证书` }, { name: '健康管理师' }] : [],
    });
  });

const packages = (): Course[] => [
  course(841001, 1, {
    name: '月嫂上岗全套课',
    type: 5,
    cateId: 1,
    salePrice: 59900,
    productDock: shelfEntry(0, 59900, 119800),
  }),
];

/** One costs all that the company holds, and one more than that. */
const owners = (balance: number): Course[] =>
  Array.from({ length: 24 }, (_, index) => {
    // With a balance of 500000 the first two cost 500000 and 600000, so one purchase just succeeds
    // in price and the next exceeds the balance.
    const salePrice = [balance, balance + 100000, 0, 29900, 99][index % 5]!;
    // Indexes 3, 9, 15 and 21 are bought. isBuy and buyTime must go together, since one blocks a
    // second purchase and the other fills the list of purchases.
    const isBought = index % 6 === 3;
    return course(842001 + index, index, {
      name: pick(
        ['门店利润翻倍课', '三步打造高签单门店', '阿姨留得住的秘密', '低成本获客实战'],
        index,
      ),
      type: 4,
      cateId: pick(ownerCategories, index).id,
      salePrice,
      isBuy: isBought ? 1 : 0,
      buyTime: isBought ? dayAt(-index * 3) : undefined,
      browseTime: index % 4 ? undefined : pastTime(index, '20:15'),
    });
  });

// lessons given, lessons still to come, on air
const broadcasts: [number, number, boolean][] = [
  [1, 2, false],
  [0, 2, true],
  [3, 0, false],
  [0, 0, false],
];

const live = (): Course[] =>
  Array.from({ length: 13 }, (_, index) => {
    const [given, ahead, isOnAir] = pick(broadcasts, index);
    // Indexes 0, 3, 6, 9 and 12 are free, the others cost 4900.
    const salePrice = index % 3 ? 4900 : 0;
    const liveLessons = Array.from({ length: given + ahead }, (__, place) => {
      const isGiven = place < given;
      // The day counts from the first lesson still to come, which falls on tomorrow. With one
      // given and two ahead the offsets are 0, 1 and 2. Given lessons move back two more days,
      // because one at 19:30 today might not have begun yet. The first lesson of a course on air
      // began a quarter of an hour ago.
      const beginTime =
        isOnAir && !place ? Date.now() - HOUR / 4 : dayAt(place - given + 1, '19:30');
      return {
        id: 843001 * 10 + index * 10 + place,
        name: `第${place + 1}讲 ${pick(topics, index + place)}`,
        beginTime: isGiven ? beginTime - 2 * DAY : beginTime,
        endTime: isGiven ? beginTime - 2 * DAY + HOUR : undefined,
        playbackSliceUrl: isGiven ? film : undefined,
      };
    });
    // The course begins with its next lesson, or with its first when all are given, or nine days
    // ago when it has none. liveState is 1 on air, 0 with lessons ahead and 2 otherwise.
    return course(843001 + index, index, {
      name: `${pick(topics, index)}直播课`,
      type: 2,
      salePrice,
      productDock: { state: 1, adjustPrice: 0, salePrice, marketPrice: 0 },
      introduction: '<p><b>适合谁听</b></p><p>想提升服务水平的家政员和刚入行的新手。</p>',
      chapters: [],
      lessonCount: liveLessons.length,
      liveLessons,
      liveState: isOnAir ? 1 : ahead ? 0 : 2,
      beginTime: liveLessons[given]?.beginTime ?? liveLessons[0]?.beginTime ?? dayAt(-9, '19:30'),
      companyProfit: Math.round(salePrice * 0.9),
      companyProfitRate: '90%',
    });
  });

/**
 * Recorded courses must stay in front, because the contents of a package are taken from the first
 * three rows. The owners' prices use the balance as it stands when the rows are built.
 */
export const courseRows = stored<Course[]>((db) => [
  ...recorded(),
  ...packages(),
  ...owners(platformAccount(db).balance),
  ...live(),
]);

export interface Classroom extends CloudClassroom {
  id: number;
  salePrice: number;
  startDate: number;
  addTime: number;
}

// days until it begins, days that it lasts
const periods: [number, number][] = [
  [-1, 3],
  [5, 4],
  [-40, 5],
  [12, 2],
];

/** Under way, ahead and over in turn; every fourth has no practice. */
export const classroomRows = stored<Classroom[]>((db) =>
  Array.from({ length: 26 }, (_, index) => {
    // A negative start has already begun. For -1 and 3 the classroom runs from yesterday to the
    // last millisecond of tomorrow, and its second day is marked isToday. Index 3 gets no endDate.
    const [begins, days] = pick(periods, index);
    const teacher = pick(workers(db), index + 5);
    const salePrice = pick(prices, index);
    return {
      ...course(844001 + index, index, {
        name: `${pick(topics, index)}双师训练营`,
        type: 3,
        salePrice,
        promotion: index % 2 ? undefined : 1,
        certs: index % 3 ? [] : [{ name: '母婴护理证书' }],
        productDock: shelfEntry(index, salePrice, salePrice * 2),
      }),
      addTime: pastTime(index, '09:00'),
      startDate: dayAt(begins, '00:00'),
      endDate: index === 3 ? undefined : dayAt(begins + days, '00:00') - 1,
      days,
      teachHeadPhoto: teacher.auntHeadPhoto,
      teachName: `${teacher.identity.name.slice(0, 1)}老师`,
      teachDesc: '国家一级技师，从业十八年',
      schedules:
        index % 4 === 3
          ? []
          : Array.from({ length: days }, (__, day) => ({
              scheduleName: `第${day + 1}天 ${pick(topics, index + day)}`,
              introduction: '正确抱姿、水温控制、安全要点',
              trainingAid: day % 2 ? '' : '仿真婴儿、浴盆、毛巾',
              isToday: begins + day === 0 ? 1 : 0,
            })),
    };
  }),
);

export interface Comment extends CourseComment {
  courseId: number;
}

const opinions = [
  '老师讲得很细，回家照着做就会了',
  '内容实用，就是节奏快了一点',
  '反复看了三遍，上户时客户很满意',
];

/** The third recorded course has none yet. */
export const commentRows = stored<Comment[]>((db) =>
  [840001, 840002, 842001, 842004].flatMap((courseId, place) =>
    Array.from({ length: 7 - place * 2 }, (_, index) => {
      // The four courses get 7, 5, 3 and 1 comments. An index of at most 6 keeps the ids, made of
      // the course id times ten plus the index, apart, and keeps the minutes at two digits.
      const author = pick(workers(db), place * 7 + index);
      return {
        id: courseId * 10 + index,
        courseId,
        commenterName: author.identity.name,
        commenterHeadUrl: index % 3 ? author.auntHeadPhoto : '',
        addTime: `${dayText(-index * 4 - 1)} 20:${10 + index}`,
        score: 5 - (index % 3),
        content: pick(opinions, index),
      };
    }),
  ),
);
