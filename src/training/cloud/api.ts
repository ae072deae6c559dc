/*
 * Asks the backend for the cloud classroom: the counts for the tab titles, a page of courses and a
 * single course.
 */
import type { Page, SortInfo } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { CloudClassroom } from '../records';

export const countClassrooms = () =>
  ask<Sent<{ beginningNum: number; unBeginNum: number }> | null>(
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

/**
 * The tab itself is not sent; it picks the path and beginState. Tab 1 asks queryPageList with 1,
 * tab 2 the same path with 0, and tab 3 asks pastCourses, also with 0.
 */
export const queryClassrooms = ({ tab, ...page }: ClassroomQuery) =>
  ask<Page<CloudClassroom>>(`/b/cloud/classroom/${tab === 3 ? 'pastCourses' : 'queryPageList'}`, {
    beginState: tab === 1 ? 1 : 0,
    type: 3,
    ...page,
  });

/**
 * The answer may be null, which callers have to allow for.
 */
export const queryClassroom = (id: Id) =>
  ask<CloudClassroom | null>('/b/cloud/classroom/query', { id });
