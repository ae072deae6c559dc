import { urlsOf } from '../../services/urlTable';
import { given } from '../../services/request/envelope';
import type { Page, PageQuery } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { CourseRecord } from '../records';
import { URLConfig_BossClassroom } from './routes';

const urls = urlsOf(URLConfig_BossClassroom);

export const queryBought = (query: PageQuery) =>
  request.post<Page<CourseRecord>>(urls.queryMyBuyClassList, query);

export const queryBrowsed = (query: PageQuery) =>
  request.post<Page<CourseRecord>>(urls.queryMyBrowseClassList, query);

/** A course as the company sees it that may buy it. */
export const queryOwnersCourse = (id: Id) =>
  request.post<CourseRecord | null>(urls.queryCommercialCollegeClassDetail, { id });

export const createCourseOrder = async (productId: Id): Promise<Id> =>
  given((await request.post<Sent<{ id: Id }> | null>(urls.CreateCourseOrder, { productId }))?.id);
