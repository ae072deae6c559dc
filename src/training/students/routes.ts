import type { Label } from '../../shared/labels/api';
import type { Id } from '../../services/request/sent';
import type { StudentFollowRecord } from './records';

export const TRouterNameEnum_Training_StudentFollowUp = {
  StudentFollowUp: 'StudentFollowUp',
  StudentFollowUpFilter: 'StudentFollowUpFilter',
  StudentFollowUpLabelAdd: 'StudentFollowUpLabelAdd',
  StudentFollowUpLabelManage: 'StudentFollowUpLabelManage',
  StudentFollowUpDetails: 'StudentFollowUpDetails',
  StudentFollowUpAdd: 'StudentFollowUpAdd',
} as const;

/** The list's filter: a label's id, a source's name, a staff member's id. */
export interface StudentFilter {
  label?: Id;
  source?: string;
  followUserId?: Id;
}

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    StudentFollowUp: { courseId?: Id } | undefined;
    StudentFollowUpFilter:
      { filter?: StudentFilter; callback?: (filter: StudentFilter) => void } | undefined;
    StudentFollowUpLabelAdd: { id: Id; labels?: Label[] };
    StudentFollowUpLabelManage: undefined;
    StudentFollowUpDetails: { id: Id; callback?: () => void };
    /** Without a `student` the form adds one. */
    StudentFollowUpAdd:
      { student?: StudentFollowRecord; source?: string; callback?: () => void } | undefined;
  }
}
