/*
 * Serves the live courses, which are the rows of type 2 in the shared course list, so a course
 * added here also shows in the general catalogue. A course moves between three values of
 * liveState: 0 while lessons are ahead, 1 between startLive and stopLive, and 2 once its lessons
 * have ended. The handlers change the found rows in place.
 */
import { dayjs } from '../../src/services/values/dates';
import { courseRows, type Course } from './courseSamples';
import { newId, newNumber, stored, type Database } from './database';
import { ApiFailure, type Handlers } from './handlers';
import { findRow, newestFirst, pageOf } from './rows';
import { samplePicture } from './sample';

/** Courses that a teacher streams from the phone. */

const liveRows = (db: Database): Course[] => courseRows(db).filter(({ type }) => type === 2);
const liveCourse = (db: Database, id: unknown) => findRow(liveRows(db), id, '该直播课不存在');

const quota = stored(() => ({ freeTimes: 3 }));

const coverKinds = ['家政', '母婴', '养老', '收纳', '烹饪'].map((name, index) => ({
  id: 8490 + index,
  name,
}));

export const courseLive: Handlers = {
  '/b/courselive/queryPageList': ({ db, body }) =>
    pageOf(liveRows(db), { sortInfos: newestFirst, ...body }),
  '/b/courselive/queryFreeTimes': ({ db }) => quota(db),
  '/b/courselive/addLiveCourse': ({ db, body }) => {
    // The lessons are taken out of the body because they are stored under liveLessons, with ids of
    // their own and beginTime as a number.
    const { lessons, ...course } = body;
    if (course.saleMode === 1 && !quota(db).freeTimes--) throw new ApiFailure('免费次数已用完');
    const liveLessons = lessons.map((lesson: { beginTime: string; name: string }) => ({
      id: newNumber(db),
      name: lesson.name,
      beginTime: dayjs(lesson.beginTime).valueOf(),
    }));
    // The body is spread first so that the fields set here win over any it carries. The course
    // begins with its first lesson, so at least one is needed. A salePrice of 4900 gives a
    // companyProfit of 4410.
    courseRows(db).push({
      ...course,
      id: newNumber(db),
      type: 2,
      rank: 0,
      addTime: Date.now(),
      lessonCount: liveLessons.length,
      studentCount: 0,
      liveLessons,
      liveState: 0,
      beginTime: liveLessons[0].beginTime,
      companyProfit: Math.round(course.salePrice * 0.9),
      companyProfitRate: '90%',
    });
    return null;
  },
  '/b/courselive/updateLiveCourse': ({ db, body }) => {
    // Of the body only the introduction is taken over.
    Object.assign(liveCourse(db, body.id), { introduction: body.introduction });
    return null;
  },
  '/b/courselive/startLive': ({ db, body }) => {
    const course = liveCourse(db, body.courseId);
    course.liveState = 1;
    const room = newId(db);
    return {
      pushUrl: `rtmp://push.example.com/live/${room}`,
      roomNo: `R${room}`,
      token: `token-${room}`,
      uid: newNumber(db),
    };
  },
  '/b/courselive/stopLive': ({ db, body }) => {
    const course = liveCourse(db, body.courseId);
    const lessons = course.liveLessons ?? [];
    const lesson = lessons.find(({ id }) => String(id) === String(body.lessonId));
    if (lesson) {
      Object.assign(lesson, {
        endTime: Date.now(),
        playbackSliceUrl: samplePicture('lesson.mp4'),
      });
    }
    // Must come after endTime is set above. With one of three lessons ended the course goes back
    // to 0, and after the last it becomes 2.
    course.liveState = lessons.some(({ endTime }) => !endTime) ? 0 : 2;
    return null;
  },
  '/b/courselive/queryCoverPicTplCate': () => coverKinds,
  '/b/courselive/queryCoverPicTplByCate': ({ body }) =>
    Array.from({ length: 7 }, (_, index) => ({
      id: Number(body.cateId) * 10 + index,
      imageUrl: samplePicture(`course-${(Number(body.cateId) + index) % 9}.jpg`),
    })),
};
