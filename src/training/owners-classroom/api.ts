import { getUrl } from '../../app/urlRegistry';
import type { PageAnswer } from '../../kit/list/PagedList';
import type { SortInfo } from '../../kit/list/pageQuery';
import { given } from '../../services/request/envelope';
import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { CourseRecord } from '../records';
import { HTTP_BossClassroom as Key } from './routes';

export interface OwnCourseQuery {
  pageNum: number;
  pageSize: number;
  sortInfos: SortInfo[];
}

export const queryBought = (query: OwnCourseQuery) =>
  request.post<PageAnswer<CourseRecord> | null>(getUrl(Key.queryMyBuyClassList), query);

export const queryBrowsed = (query: OwnCourseQuery) =>
  request.post<PageAnswer<CourseRecord> | null>(getUrl(Key.queryMyBrowseClassList), query);

/** A course as the company sees it that may buy it. */
export const queryOwnersCourse = (id: Id) =>
  request.post<CourseRecord | null>(getUrl(Key.queryCommercialCollegeClassDetail), { id });

export const createCourseOrder = async (productId: Id): Promise<Id> =>
  given(
    (await request.post<Sent<{ id: Id }> | null>(getUrl(Key.CreateCourseOrder), { productId }))?.id,
  );
