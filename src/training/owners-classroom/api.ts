import { urlsOf, urlRow } from '../../services/navigation/urlTable';
import { given } from '../../services/request/envelope';
import type { Page, PageQuery } from '../../services/request/page';
import { ask, change } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { CourseRecord } from '../records';

export const URLConfig_BossClassroom = [
  urlRow('queryBanner', '/b/courseinfo/topBanner', '查询商学院轮播图', 'CommercialCollege'),
  urlRow('queryMyBuyClassList', '/b/courseinfo/queryPurchasedPage', '查询我购买的课程', 'MyClass'),
  urlRow('queryMyBrowseClassList', '/b/courseinfo/queryBrowsePage', '查询我浏览的课程', 'MyClass'),
  urlRow(
    'CreateCourseOrder',
    '/b/order/createCourseOrder',
    '下单购买商学院课程',
    'CommercialCollege',
  ),
  urlRow(
    'queryCommercialCollegeClassDetail',
    '/b/courseinfo/queryDetail4Business',
    '查询商学院课程详情',
    'CommercialCollege',
  ),
];

const urls = urlsOf(URLConfig_BossClassroom);

export const queryBought = (query: PageQuery) =>
  ask<Page<CourseRecord>>(urls.queryMyBuyClassList, query);

export const queryBrowsed = (query: PageQuery) =>
  ask<Page<CourseRecord>>(urls.queryMyBrowseClassList, query);

/** A course as the company sees it that may buy it. */
export const queryOwnersCourse = (id: Id) =>
  ask<CourseRecord | null>(urls.queryCommercialCollegeClassDetail, { id });

export const createCourseOrder = async (productId: Id): Promise<Id> =>
  given((await change<Sent<{ id: Id }> | null>(urls.CreateCourseOrder, { productId }))?.id);
