import type { Page, SortInfo } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { CloudClassroom } from '../records';

export const countClassrooms = () =>
  request.post<Sent<{ beginningNum: number; unBeginNum: number }> | null>(
    '/b/cloud/classroom/countStatistics',
    {},
  );

/** 1 under way, 2 ahead, 3 over */
export type ClassroomTab = 1 | 2 | 3;

interface ClassroomQuery {
  tab: ClassroomTab;
  pageNum: number;
  pageSize: number;
  sortInfos: SortInfo[];
}

export const queryClassrooms = ({ tab, ...page }: ClassroomQuery) =>
  request.post<Page<CloudClassroom>>(
    `/b/cloud/classroom/${tab === 3 ? 'pastCourses' : 'queryPageList'}`,
    { beginState: tab === 1 ? 1 : 0, type: 3, ...page },
  );

export const queryClassroom = (id: Id) =>
  request.post<CloudClassroom | null>('/b/cloud/classroom/query', { id });
