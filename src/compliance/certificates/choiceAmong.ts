import { isSame } from '../../services/isSame';
import type { Id } from '../../services/request/sent';
import type { ExamCatalogue } from './records';

/** What is chosen from the catalogue: the first of a kind, until the user has chosen another. */
export function choiceAmong(
  catalogue: ExamCatalogue | null | undefined,
  agencyId?: Id,
  courseId?: Id,
) {
  const agencies = catalogue?.organization ?? [];
  const agency = agencies.find(({ id }) => isSame(id, agencyId)) ?? agencies[0];
  const courses = catalogue?.calssCacheMap.get(Number(agency?.id)) ?? [];
  return { agency, courses, course: courses.find(({ id }) => isSame(id, courseId)) ?? courses[0] };
}
