import { CourseIntroduction } from '../course-page/CourseIntroduction';
import type { CloudClassroom } from '../records';

/** What a course of the cloud classroom is about. */
export const CloudClassIntro = ({ info }: { info: CloudClassroom }) => (
  <CourseIntroduction course={info} />
);
