import { timeTool } from '../../services/publicTool/timeTool';
import type { CourseRecord, LiveLesson } from '../records';

/** Of a live course: before a lesson, on air, and after the last one. */
export const WAITING = 0;
export const ON_AIR = 1;
export const ENDED = 2;

/** The lesson to be given next, or the last one once all have been given. */
export function currentLesson({ liveLessons }: CourseRecord): LiveLesson | undefined {
  const lessons = liveLessons ?? [];
  const lastGiven = lessons.findLastIndex(({ endTime }) => !!timeTool.epoch(endTime));
  return lessons[Math.min(lastGiven + 1, lessons.length - 1)];
}
