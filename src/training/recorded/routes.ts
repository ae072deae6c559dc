import type { Id } from '../../services/request/sent';
import type { WatchedLesson } from '../course-page/lessonTexts';
import type { CourseConfig, CourseRecord } from '../records';

export const TRouterNameEnum_Training_RecordClass = {
  RecordClass: 'RecordClass',
  RecordClassManager: 'RecordClassManager',
  RecordClassAdvertising: 'RecordClassAdvertising',
  RecordClassDetail: 'RecordClassDetail',
  RecordClassStudent: 'RecordClassStudent',
  RecordClassPrice: 'RecordClassPrice',
  RecordClassWatch: 'RecordClassWatch',
  CourseCertificateDescription: 'CourseCertificateDescription',
  PublishComments: 'PublishComments',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    RecordClass: { id?: Id } | undefined;
    RecordClassManager: { callback?: () => void } | undefined;
    /** Without an `id` the company's whole school is promoted. */
    RecordClassAdvertising:
      | {
          id?: Id;
          title?: string;
          /** "doubleTeacher" for a cloud-classroom course. */
          type?: string;
          subTitle?: string;
          coverUrl?: string;
          /** "1" a course's row, "2" the list's general entry, "3" a course's detail. */
          fromSource?: string;
        }
      | undefined;
    /** `type` is a mode of the course cell, `source` the category's name. */
    RecordClassDetail: { id: Id; type?: string; source?: string };
    RecordClassStudent: { detail: CourseRecord };
    /** `ask` reads the course anew, where it is none of the recorded ones. */
    RecordClassPrice: {
      detail: CourseRecord;
      ask?: (id: Id) => Promise<CourseRecord | null>;
      referralInfo?: CourseConfig;
      callback?: () => void;
    };
    /** `title` names the lesson, `pageTitle` goes into the header. */
    RecordClassWatch: WatchedLesson;
    CourseCertificateDescription: undefined;
    PublishComments: { courseId: Id };
  }
}
