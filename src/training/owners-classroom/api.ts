import { getUrl } from '../../app/urlRegistry';
import { given } from '../../services/request/envelope';
import type { Page, PageQuery } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { CourseRecord } from '../records';
import { HTTP_BossClassroom as Key } from './routes';

export const queryBought = (query: PageQuery) =>
  request.post<Page<CourseRecord>>(getUrl(Key.queryMyBuyClassList), query);

export const queryBrowsed = (query: PageQuery) =>
  request.post<Page<CourseRecord>>(getUrl(Key.queryMyBrowseClassList), query);

/** A course as the company sees it that may buy it. */
export const queryOwnersCourse = (id: Id) =>
  request.post<CourseRecord | null>(getUrl(Key.queryCommercialCollegeClassDetail), { id });

export const createCourseOrder = async (productId: Id): Promise<Id> =>
  given(
    (await request.post<Sent<{ id: Id }> | null>(getUrl(Key.CreateCourseOrder), { productId }))?.id,
  );
