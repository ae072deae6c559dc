/*
 * Builds a table of students from the buyers of courses and forty invented visitors, and serves
 * its lists, follow-ups, counts and dictionaries. Reading handlers mostly go through students,
 * which derives the shown fields anew from the table. Writing handlers change the table's own
 * rows, so the next read shows the change. A paid student is stored with one state number and
 * shown with another, and the code that reads or writes states has to translate between the two.
 */
import { dayjs } from '../../src/services/values/dates';
import type { Label } from '../../src/shared/labels/api';
import type {
  DictionaryEntry,
  FollowRecord,
  PurchasedCourse,
  StudentFollowRecord,
} from '../../src/training/students/records';
import { aunts } from './aunts';
import { employees } from './company';
import { classroomRows, courseRows } from './courseSamples';
import { countUnreported, courseBuyers } from './courseStudents';
import { newNumber, stored, type Database } from './database';
import { ApiFailure, type ApiCall, type Handler, type Handlers } from './handlers';
import { labels } from './labels';
import { findRow, listing, matching, newestFirst, pageOf, type Filters } from './rows';
import { DAY, dayAt, HOUR, pastTime, pick, samplePicture, surnames } from './sample';

/** The people who have looked at the company's courses, bought or not, as leads of the staff. */

interface Student extends StudentFollowRecord {
  id: number;
  studentName: string;
  studentPhone: string;
  studentHeadPhoto?: string | null;
  courseName: string;
  /**
   * May be shorter than the list of names in courseName: a course that is taught no more has a
   * name there but no id here.
   */
  courseIds: string[];
  followState: number;
  labels: (Label | null)[];
  /** Newest first. */
  follows: FollowRecord[];
  purchases: PurchasedCourse[];
  hasCancelled: boolean;
  /** Per cent. */
  learnProgress?: number | null;
  /** How often the courses were looked at. */
  visits: number;
  addTime: number;
  /**
   * Set to now by follow-ups, state changes and edits. The follow-up list sorts by it, so such a
   * student moves to the top.
   */
  optTime: number;
}

/**
 * The followState kept in the table for whoever has paid. The function note turns DONE into it,
 * and students shows it as DONE in the field state.
 */
const PAID = 3;
/** The lists of activities call paid students done. */
const DONE = 4;
const LABELS = 22;

const sources = ['小程序', '微网站', '抖音', '门店到访', '朋友介绍', '公众号'];
const names = '小芹 文静 海霞 晓梅 慧玲 国英 金凤 亚男 巧珍'.split(' ');
const notes = [
  '想先试听一节课，晚上八点以后方便联系',
  '关心证书能不能全国通用，已经发了说明',
  '孩子刚上小学，希望周末上课',
  '对价格有些犹豫，等开学季的优惠',
];
const LIVE_COURSE = 843002;
/** The course of one student is taught no more. */
const ENDED = '家庭营养配餐（旧版）';

const newFollow = (
  followState: number,
  followContent: string,
  followTime: number,
  optUserName: string,
  nextFollowTime?: number,
) => ({ followState, followContent, followTime, addTime: followTime, optUserName, nextFollowTime });

const table = stored<Student[]>((db) => {
  const library = labels(db).filter(({ type }) => type === LABELS);
  const staff = employees(db);
  // Varies the common fields by remainders of the index, so that the samples cover many
  // combinations. Index 4 in state 0, for example, gets the remark, an owner, one label, 2 visits
  // and a follow-up whose next contact is dayAt(1).
  const shared = (index: number, followState: number, addTime: number) => {
    const owner = pick(staff, index % 4);
    // Students beyond state 0 always have a follow-up to account for it; in state 0 only every
    // third index has one.
    const isFollowed = followState !== 0 || index % 3 === 1;
    // Keeps the follow-up out of the future for someone who was entered less than five hours ago.
    const followTime = Math.min(addTime + 5 * HOUR, Date.now());
    return {
      source: pick(sources, index),
      remark: index % 4 ? '' : '白天上班，微信联系更方便',
      belongUserId: index % 5 ? owner.id : undefined,
      belongUserName: index % 5 ? owner.name : undefined,
      followState,
      labels: index % 3 ? [pick(library, index)] : [],
      follows: isFollowed
        ? [
            newFollow(
              followState,
              pick(notes, index),
              followTime,
              owner.name,
              followState < 2 ? dayAt(1 + (index % 4)) : undefined,
            ),
          ]
        : [],
      visits: 1 + (index % 3),
      addTime,
      optTime: isFollowed ? followTime : addTime,
    };
  };

  // Only classes that have already started; their ids become text because courseIds are compared
  // as text.
  const begun = classroomRows(db)
    .filter(({ startDate }) => startDate <= Date.now())
    .map(({ id, name }) => ({ courseId: String(id), courseName: name }));
  // Holds recorded courses and classes together, since a purchase may be of either kind.
  const sold = [...courseRows(db), ...classroomRows(db)];
  const purchase = (courseId: unknown, payTime: number): PurchasedCourse => {
    const { id, name, type, salePrice, productDock, costPrice } = findRow(sold, courseId);
    // A salePrice of 100 with an adjustPrice of 20 and a costPrice of 50 gives a payCash of 120
    // and a profit of 70. Without a costPrice the whole payment counts as profit.
    const payCash = salePrice + (productDock?.adjustPrice ?? 0);
    return { id, name, type, payTime, payCash, profit: payCash - (costPrice ?? 0) };
  };
  const buyers = courseBuyers(db).map((buyer, index): Student => {
    const bought = [buyer, ...(index % 2 ? [pick(begun, index)] : [])];
    // The student is entered a day before paying, so the follow-up five hours later still comes
    // before the payment. Purchases stand newest first, which is why the one made a quarter of a
    // day later leads the list.
    return {
      ...shared(index, PAID, buyer.studentTime - DAY),
      id: buyer.id as number,
      studentName: buyer.studentName,
      studentPhone: buyer.studentPhone,
      studentHeadPhoto: buyer.studentHeadPhoto,
      courseName: bought.map(({ courseName }) => courseName).join(','),
      courseIds: bought.map(({ courseId }) => courseId),
      hasCancelled: false,
      learnProgress: buyer.learnProgress,
      purchases: [
        ...(index % 7 === 2 ? [purchase(LIVE_COURSE, buyer.studentTime + DAY / 4)] : []),
        ...bought.map(({ courseId }) => purchase(courseId, buyer.studentTime)),
      ],
    };
  });
  const courses = [...courseBuyers(db).slice(0, 4), ...begun];
  // The cycle of states contains no PAID and the purchases stay empty, so kindOf gives visitors 1,
  // or 4 for indexes 5, 13, 21, 29 and 37, which have cancelled.
  const visitors = Array.from({ length: 40 }, (_, index): Student => {
    const course = pick(courses, index);
    const second = pick(courses, index + 1);
    const isTwofold = index % 7 === 3;
    return {
      ...shared(index, pick([0, 1, 0, 2], index), pastTime(Math.floor(index / 2), '09:40')),
      id: 850001 + index,
      // Some only leave their phone number, some not even that.
      studentName: index === 6 ? '' : pick(surnames, index * 5) + pick(names, index),
      studentPhone: index === 2 ? '' : `1370000${6001 + index}`,
      studentHeadPhoto: index % 3 ? samplePicture(`woman-${110 + index}.jpg`) : '',
      courseName:
        index === 4
          ? `${course.courseName},${ENDED}`
          : [course.courseName, ...(isTwofold ? [second.courseName] : [])].join(','),
      courseIds: [course.courseId, ...(isTwofold ? [second.courseId] : [])],
      hasCancelled: index % 8 === 5,
      purchases: [],
    };
  });
  // One student carries a null among the labels, so whatever reads labels has to skip or tolerate
  // it.
  visitors[0]!.labels = [null, ...library.slice(0, 2)];
  return [...visitors, ...buyers];
});

/** Whoever has looked at that course. */
export const studentsOf = (db: Database, courseId: unknown): Student[] =>
  table(db).filter(({ courseIds }) => courseIds.includes(String(courseId)));

/** As the screens read them: with the latest follow-up, the orders and the résumé. */
const students = (db: Database) =>
  table(db).map((student) => {
    const { id, follows, purchases, labels: own, ...fields } = student;
    // Relies on the newest follow-up standing first. Without any, the four fields are undefined.
    const { followContent, followTime, optUserName, nextFollowTime } = follows[0] ?? {};
    // An empty phone ends the search for an aunt at once, so a student without a number is not
    // paired with an aunt who has none either. The field state shows 3 as 4, while followState
    // keeps the stored 3.
    return {
      ...fields,
      id,
      studentId: id,
      labels: own,
      followLabelDesc: own
        .filter((label) => !!label)
        .map(({ content }) => content)
        .join('、'),
      followContent,
      followTime,
      optUserName,
      nextFollowTime,
      courseOrderList: purchases.map(({ name, payCash }) => ({
        courseName: name,
        orderAmount: payCash,
      })),
      auntId:
        fields.studentPhone && aunts(db).find(({ phone }) => phone === fields.studentPhone)?.id,
      type: kindOf(student),
      state: fields.followState === PAID ? DONE : fields.followState,
      typeName: '录播课',
    };
  });

/** 1 has bought nothing, 2 a course, 3 a free one, 4 has cancelled the payment. */
function kindOf({ purchases, hasCancelled }: Student): number {
  // The order of the checks matters: one paid purchase outweighs free ones, and any purchase
  // outweighs a cancellation. Payments of 0 and 99 give 2, a single 0 gives 3.
  if (purchases.some(({ payCash }) => payCash)) return 2;
  if (purchases.length) return 3;
  return hasCancelled ? 4 : 1;
}

type ShownStudent = ReturnType<typeof students>[number];

/**
 * Leaves followState out, because the counts per state need the students of all states; the list
 * adds it for itself.
 */
const filters: Filters<ShownStudent> = {
  courseId: 'courseIds',
  source: 'source',
  followUserId: 'belongUserId',
  // Ids are compared as text, so 5 and '5' match, and a null label does not throw.
  label: (wanted, { labels: own }) => own.some((label) => String(label?.id) === String(wanted)),
  keyword: (text, { studentName, studentPhone }) =>
    studentName.includes(text) || studentPhone.includes(text),
};

/**
 * Searches the table itself rather than the copies made by students, since callers write to the
 * row they get.
 */
const studentOf = ({ db, body }: Pick<ApiCall, 'db' | 'body'>) =>
  findRow(table(db), body.id, '该学员不存在');

function note({ db, body, user }: ApiCall, followState: number, content: string, next?: string) {
  const student = studentOf({ db, body });
  // A 4 from the screens is stored as 3, while the follow-up entry below keeps the number as it
  // was sent.
  student.followState = followState === DONE ? PAID : followState;
  student.optTime = Date.now();
  // Goes to the front because students shows follows[0] as the latest. Without next, that entry
  // and the shown student have no nextFollowTime.
  student.follows.unshift(
    newFollow(
      followState,
      content,
      Date.now(),
      user.name,
      next ? dayjs(next).valueOf() : undefined,
    ),
  );
  return null;
}

/** The two lists of words: 1 where students come from, 2 what they want to learn. */
const dictionary = stored<(DictionaryEntry & { type: number; name: string })[]>((db) => {
  const courses = new Set(courseBuyers(db).map(({ courseName }) => courseName));
  // Ids start at 860001 for type 1 and at 860101 for type 2, which leaves room for 100 entries
  // each. The third source gets 860003 and may be deleted; the first two of each list may not.
  return [sources, [...courses, '家政经理人实战营']].flatMap((entries, at) =>
    entries.map((name, index) => ({
      id: 860001 + at * 100 + index,
      type: at + 1,
      name,
      deletable: index < 2 ? 0 : 1,
    })),
  );
});

const entriesOf = (db: Database, type: unknown) =>
  dictionary(db).filter((entry) => entry.type === Number(type));

const fieldsOf = ({ db, body }: ApiCall) => {
  const fields: StudentFollowRecord = body;
  // Thrown before the caller pushes or assigns anything, so a refused request leaves the table
  // unchanged.
  if (!fields.studentName || !fields.studentPhone) throw new ApiFailure('请填写学员姓名和电话');
  const names = fields.courseName?.split(',') ?? [];
  // Many buyers share a course, hence the Set below. Names that no buyer's course bears give no
  // id: of 'A,B' with buyers for A alone, only the id of A remains.
  const courseIds = courseBuyers(db)
    .filter(({ courseName }) => names.includes(courseName))
    .map(({ courseId }) => courseId);
  return { ...fields, courseIds: [...new Set(courseIds)], optTime: Date.now() };
};

/**
 * Makes a handler from the choice of one of a student's lists. The request's id finds the student,
 * and the same body then sets the page.
 */
const pageOfStudent =
  (rows: (student: Student) => object[]): Handler =>
  (call) =>
    // The purchases have no time of entry: they stand as they were made.
    pageOf(rows(studentOf(call)), { ...call.body, sortInfos: [] });

export const courseLeads: Handlers = {
  '/b/coursestudentrel/queryStatisticsCount': ({ db }) => {
    const all = table(db);
    // Free courses count as bought here too, as only the presence of a purchase is tested.
    const buyNum = all.filter(({ purchases }) => purchases.length).length;
    return {
      browseNum: all.reduce((sum, { visits }) => sum + visits, 0),
      totalStudentNum: all.length,
      buyNum,
      notBuyNum: all.length - buyNum,
      notReportNum: countUnreported(db),
    };
  },
  '/b/coursestudentclue/queryPageList': listing(
    students,
    { type: 'type', state: 'state' },
    { sortInfos: newestFirst },
  ),
  '/b/coursestudentclue/updateState': (call) => {
    const state = Number(call.body.state);
    // Each word stands at the index of its state. Place 3 is only a filler, because paid students
    // are shown, and set, as 4.
    const text = ['待跟进', '跟进中', '已失效', '', '已完成'][state];
    return note(call, state, `修改状态为${text}`);
  },

  '/b/coursestudentclue/follow/queryPageList': listing(
    students,
    { ...filters, followState: 'followState' },
    { sortInfos: [{ field: 'optTime', sort: 'desc' }] },
  ),
  '/b/coursestudentclue/follow/countStatistics': (call) => {
    const found = matching(students(call.db), filters, call);
    const count = (state: number) =>
      found.filter(({ followState }) => followState === state).length;
    return {
      unFollowNum: count(0),
      followingNum: count(1),
      paidNum: count(PAID),
      cancelledNum: count(2),
    };
  },
  '/b/coursestudentclue/follow/query': ({ db, body }) =>
    findRow(students(db), body.id, '该学员不存在'),
  '/b/coursestudentclue/follow/queryCluePageList': pageOfStudent(({ follows }) => follows),
  '/b/coursestudentclue/follow/queryPurchasedList': pageOfStudent(({ purchases }) => purchases),
  '/b/coursestudentclue/follow/addFollow': (call) => {
    const { followState, followContent, nextFollowTime } = call.body;
    if (!followContent) throw new ApiFailure('请输入跟进内容');
    // The state has to be a number here: note compares it strictly with DONE, and a '4' would pass
    // untranslated.
    return note(call, Number(followState), followContent, nextFollowTime);
  },
  '/b/coursestudentclue/follow/updateLabels': (call) => {
    // Replaces the whole list and leaves optTime alone, so the student keeps the same place in the
    // follow-up list.
    studentOf(call).labels = call.body.labels;
    return null;
  },
  '/b/coursestudentclue/follow/add': (call) => {
    // The order of the spread matters: the defaults come first, the sent fields override them, and
    // the new id comes last so that none from the request can replace it.
    table(call.db).push({
      studentHeadPhoto: '',
      followState: 0,
      labels: [],
      follows: [],
      purchases: [],
      hasCancelled: false,
      visits: 0,
      addTime: Date.now(),
      ...fieldsOf(call),
      id: newNumber(call.db),
    } as unknown as Student);
    return null;
  },
  '/b/coursestudentclue/follow/update': (call) => {
    const student = studentOf(call);
    // Read before the assignment overwrites both; an unchanged courseName gets its former ids
    // back.
    const { courseName, courseIds } = student;
    // The body may carry the id as text, so the stored one is put back last.
    Object.assign(student, fieldsOf(call), { id: student.id });
    // Several classes of the cloud classroom have the same name.
    if (student.courseName === courseName) student.courseIds = courseIds;
    return null;
  },

  '/b/coursestudentclue/follow/queryAllDictionary': ({ db }) => ({
    sources: entriesOf(db, 1),
    belongUsers: employees(db).map(({ id, name }) => ({ id, name })),
  }),
  '/b/coursestudentclue/follow/queryDictionary': ({ db, body }) => ({
    dataList: entriesOf(db, body.type),
  }),
  '/b/coursestudentclue/follow/addDictionary': ({ db, body }) => {
    const name = String(body.name ?? '').trim();
    if (!name) throw new ApiFailure('请输入名称');
    // A name has to be unique only within its type; the other list may hold the same word.
    if (entriesOf(db, body.type).some((entry) => entry.name === name)) {
      throw new ApiFailure('该名称已存在');
    }
    dictionary(db).push({ id: newNumber(db), type: Number(body.type), name, deletable: 1 });
    return null;
  },
  '/b/coursestudentclue/follow/deleteDictionary': ({ db, body }) => {
    const entry = entriesOf(db, body.type).find(({ name }) => name === body.name);
    if (!entry) throw new ApiFailure('该名称不存在');
    if (!entry.deletable) throw new ApiFailure('该名称不能删除');
    // Removes from the stored array, because entriesOf returns a filtered copy. The entry is the
    // same object in both, which lets indexOf find it.
    dictionary(db).splice(dictionary(db).indexOf(entry), 1);
    return null;
  },
};
