import { getUrl } from '../app/urlRegistry';
import type { PageAnswer } from '../kit/list/PagedList';
import { request } from '../services/request/request';
import type { Id } from '../services/request/sent';
import type { CourseStudentRel, StudentCountSummary } from './records';
import { HTTP_Training as Key } from './routes';

export const queryStatisticsCount = () =>
  request.post<StudentCountSummary | null>(getUrl(Key.queryStatisticsCount), {});

export interface CourseStudentQuery {
  pageNum: number;
  pageSize: number;
  buyFlag?: 0 | 1;
  certificateFlag?: 0 | 1;
  /** 1 recorded, 2 live */
  courseType?: number;
  loadSubmitState?: number;
  courseId?: Id;
  phone?: string;
}

export const queryClassStudentInfo = (query: CourseStudentQuery) =>
  request.post<PageAnswer<CourseStudentRel> | null>(getUrl(Key.queryClassStudentInfo), query);
