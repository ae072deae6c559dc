import { CourseIntroduction } from '../detail/CourseIntroduction';
import type { CloudClassroom } from '../records';

/** What a course of the cloud classroom is about. */
export const CloudClassIntro = ({ info }: { info: CloudClassroom }) => (
  <CourseIntroduction course={info} />
);
