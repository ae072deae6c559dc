import { urlRow } from '../../services/urlTable';

export const TRouterNameEnum_BossClassroom = {
  CommercialCollege: 'CommercialCollege',
  MyClass: 'MyClass',
} as const;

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

declare module '../../services/routeGroup' {
  interface RouteParams {
    CommercialCollege: undefined;
    MyClass: undefined;
  }
}
