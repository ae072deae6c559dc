import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_BossClassroom = {
  CommercialCollege: 'CommercialCollege',
  MyClass: 'MyClass',
} as const;

export const HTTP_BossClassroom = {
  queryBanner: 'queryBanner',
  queryMyBuyClassList: 'queryMyBuyClassList',
  queryMyBrowseClassList: 'queryMyBrowseClassList',
  CreateCourseOrder: 'CreateCourseOrder',
  queryCommercialCollegeClassDetail: 'queryCommercialCollegeClassDetail',
} as const;

export const URLConfig_BossClassroom: URLConfigEntry[] = [
  {
    name: HTTP_BossClassroom.queryBanner,
    config: {
      route: TRouterNameEnum_BossClassroom.CommercialCollege,
      desc: '查询商学院轮播图',
      url: '/b/courseinfo/topBanner',
    },
  },
  {
    name: HTTP_BossClassroom.queryMyBuyClassList,
    config: {
      route: TRouterNameEnum_BossClassroom.MyClass,
      desc: '查询我购买的课程',
      url: '/b/courseinfo/queryPurchasedPage',
    },
  },
  {
    name: HTTP_BossClassroom.queryMyBrowseClassList,
    config: {
      route: TRouterNameEnum_BossClassroom.MyClass,
      desc: '查询我浏览的课程',
      url: '/b/courseinfo/queryBrowsePage',
    },
  },
  {
    name: HTTP_BossClassroom.CreateCourseOrder,
    config: {
      route: TRouterNameEnum_BossClassroom.CommercialCollege,
      desc: '下单购买商学院课程',
      url: '/b/order/createCourseOrder',
    },
  },
  {
    name: HTTP_BossClassroom.queryCommercialCollegeClassDetail,
    config: {
      route: TRouterNameEnum_BossClassroom.CommercialCollege,
      desc: '查询商学院课程详情',
      url: '/b/courseinfo/queryDetail4Business',
    },
  },
];

declare module '../../services/routeGroup' {
  interface RouteParams {
    CommercialCollege: undefined;
    MyClass: undefined;
  }
}
