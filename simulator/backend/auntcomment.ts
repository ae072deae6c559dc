/*
 * Makes up the evaluations of workers and answers the requests that list, add, hide and delete
 * them, along with those about shared warnings. The starting rows are derived from the workers,
 * customers and employees by position, so they come out in the same pattern each time. Handlers
 * change these rows in place, and the list for display is filtered anew from them on every
 * request. Warnings also touch the worker's own row: adding a comment with a warning sets a flag
 * there, which the warning query reads back. The share plan is a separate small record whose value
 * also counts into the plan's statistics.
 */
import type { AuntComment } from '../../src/shared/worker/records';
import { aunts } from './aunts';
import { company, employees } from './company';
import { newId, stored, type Database } from './database';
import type { Handlers } from './handlers';
import { customers } from './leads';
import { workers } from './people';
import { adding, deleting, findRow, listing, newestFirst, type Filters } from './rows';
import { dayAt, pick, samplePicture } from './sample';

/** What customers and the company's staff say about workers. */

const CUSTOMER = 1;
const TEACHER = 3;

const praises = [
  '做饭好吃，人也和气，孩子很喜欢她。',
  '照顾老人很有耐心，每天都会量血压、记录用药，我们很放心。',
  '打扫得很干净，东西收纳得井井有条，就是周末偶尔晚到十分钟，沟通后就好了。',
  '月子餐花样多，夜里带宝宝让妈妈睡了整觉，下一胎还找她。',
];
const notes = [
  '面试时谈吐大方，证件齐全，适合推荐给有宝宝的家庭。',
  '已回访上一户客户，评价不错，期望工资可以再谈一谈。',
  '参加了本月的收纳培训，实操考核优秀。',
];

/** The scores of a template lie around the worker's average. */
function scoresOf(commentType: number, average: number, index: number) {
  // Three neighbouring steps give one below, equal to and one above the average, kept within 1 to
  // 5. For an average of 4.5 and index 0 the scores are 3.5, 4.5, 5 and 3.5; for an average of 0
  // they all end at 1.
  const score = (step: number) => Math.min(5, Math.max(1, average + ((index + step) % 3) - 1));
  // The position in this list is the commentType, so only 0, 1 and 2 are valid; another number
  // finds no names and fails in the map below.
  const names = [
    ['skillScore', 'responsibilityScore', 'workAttitudeScore', 'moralStandingScore'],
    ['babyCareScore', 'maternalCareScore', 'dailyScore', 'consultantScore'],
    ['babyCareScore', 'dailyScore', 'consultantScore'],
  ][commentType]!;
  return Object.fromEntries(names.map((name, step) => [name, score(step)]));
}

/**
 * Gives one comma-separated string, which is empty for a count of 0. With count 2 and index 1 it
 * names room-1.jpg and room-2.jpg.
 */
const photos = (count: number, index: number) =>
  Array.from({ length: count }, (_, at) => samplePicture(`room-${index + at}.jpg`)).join(',');

const comments = stored<AuntComment[]>((db) => {
  // One counter runs through all workers and both kinds of comment, so no two starting rows share
  // an id. The first is 700001.
  let id = 700000;
  return workers(db).flatMap((worker, at) => {
    const average = worker.evalSummary?.evalAvgScore ?? 0;
    // The id is text here. The empty bizNo is a default that comments on contracts override, which
    // works because shared is spread first.
    const shared = { auntId: String(worker.id), bizNo: '' };
    // The first worker's evaluations fill several pages.
    const fromCustomers = Array.from({ length: at ? at % 4 : 26 }, (_, index) => {
      const customer = pick(customers(db), at + index);
      // Every second comment belongs to a contract. The 26 numbers set aside per worker match the
      // longest list, so those of the first worker (28001 to 28026) cannot run into those of the
      // second, which start at 28027.
      const isInContract = index % 2 === 0;
      const commentType = index % 3;
      return {
        ...shared,
        ...scoresOf(commentType, average, index),
        id: ++id,
        commenterType: CUSTOMER,
        commenterName: customer.customerName,
        headPhoto: index % 3 ? samplePicture(`woman-${at + index}.jpg`) : '',
        commentType,
        bizType: isInContract ? 1 : 0,
        // Contracts of earlier years: those that are kept begin at 30001.
        bizNo: isInContract ? String(28001 + at * 26 + index) : '',
        addTime: dayAt(-3 - index * 11, '19:24'),
        content: pick(praises, at + index),
        imgUrls: photos([0, 2, 0, 4][index % 4]!, index),
        warning: '',
        displayFlag: index % 5 === 4 ? 0 : 1,
      };
    });
    // A flagged worker gets two staff notes whatever the position, and only the newer one, at
    // index 0, carries the warning text.
    const hasWarning = worker.warningCommentFlag === 1;
    const fromTeachers = Array.from({ length: hasWarning ? 2 : at % 3 }, (_, index) => {
      const teacher = pick(employees(db), 1 + at + index);
      return {
        ...shared,
        ...scoresOf(0, average, index),
        id: ++id,
        commenterType: TEACHER,
        commenterName: teacher.name,
        headPhoto: teacher.headImgUrl,
        commentType: 0,
        bizType: 0,
        addTime: dayAt(-8 - index * 30, '10:05'),
        content: pick(notes, at + index),
        imgUrls: photos(index, at),
        warning: hasWarning && !index ? '临时毁约,频繁请假' : '',
        displayFlag: 1,
      };
    });
    return [...fromCustomers, ...fromTeachers];
  });
});

/** Whether the company takes part in the platform's shared warnings. */
export const sharePlan = stored(() => ({ value: 1 }));

/**
 * The keys are the fields of the request, the values the fields of the row they are compared with.
 */
const filters: Filters<AuntComment> = { auntId: 'auntId', commenterType: 'commenterType' };

/**
 * Computed on each call, so a changed displayFlag takes effect with the next request. The strict
 * comparison needs a number, hence the conversion in updateDisplayFlag.
 */
const shownComments = (db: Database) => comments(db).filter(({ displayFlag }) => displayFlag === 1);

export const auntcomment: Handlers = {
  '/b/auntcomment/list': listing(comments, filters, { sortInfos: newestFirst }),
  '/b/auntcomment/displayList': listing(shownComments, filters, { sortInfos: newestFirst }),

  '/b/auntcomment/add': adding(comments, ({ db, body, user }) => {
    // Looked up among all aunts, since the further ones can be commented on too although they
    // start without comments.
    const worker = findRow(aunts(db), body.auntId);
    if (body.warning) worker.warningCommentFlag = 1;
    return { commenterType: TEACHER, commenterName: user.name, headPhoto: user.headImgUrl };
  }),
  '/b/auntcomment/updateDisplayFlag': ({ db, body }) => {
    findRow(comments(db), body.id).displayFlag = Number(body.displayFlag);
    return null;
  },
  '/b/auntcomment/delete': deleting(comments),

  '/b/auntcomment/getCommentInvitationSignature': ({ db, body }) => ({
    commentInvitationSignature: { signature: `sign-${body.id}`, invitationId: newId(db) },
  }),

  /** Asks without a value, switches with one. */
  '/core/systemconfig/blackListSharePlanToggle': ({ db, body }) => {
    const plan = sharePlan(db);
    // Tested against undefined because 0 is a real value that switches the plan off.
    if (body.value !== undefined) plan.value = Number(body.value);
    return plan.value === 1;
  },
  '/b/auntcomment/queryBlackSharePlanData': ({ db }) => ({
    companyName: company(db).name,
    allShareCount: workers(db).filter(({ warningCommentFlag }) => warningCommentFlag === 1).length,
    platformTodayAddShareCount: 36,
    joinCompanyCount: 1208 + sharePlan(db).value,
    allWarningCount: 25317,
  }),
  '/b/auntcomment/queryCommentWarning': ({ db, body }) =>
    findRow(aunts(db), body.id).warningCommentFlag === 1
      ? [
          { warning: '临时毁约', addTime: dayAt(-46, '16:32') },
          { warning: '私自跳单', addTime: dayAt(-130, '09:18') },
        ]
      : [],
};
