import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_Certificate = {
  Certificate: 'Certificate',
  ExamineDetail: 'ExamineDetail',
  ExamineOrderPostAddress: 'ExamineOrderPostAddress',
  ExamineExercise: 'ExamineExercise',
  StudentCertificate: 'StudentCertificate',
} as const;

export const HTTP_Certificate = {
  queryCalssList: 'queryCalssList',
  submintExapmineOrder: 'submintExapmineOrder',
  deleteExapmineOrder: 'deleteExapmineOrder',
  queryOrderDetail: 'queryOrderDetail',
  questionExercise: 'questionExercise',
  queryExamineRecordList: 'queryExamineRecordList',
  perfectCertPersonInfoByOrder: 'perfectCertPersonInfoByOrder',
  perfectCertPersonInfoByAunt: 'perfectCertPersonInfoByAunt',
  updateOrderAddress: 'updateOrderAddress',
} as const;

export const URLConfig_Certificate: URLConfigEntry[] = [
  {
    name: HTTP_Certificate.queryCalssList,
    config: {
      route: TRouterNameEnum_Certificate.Certificate,
      desc: '查询课程列表',
      url: '/b/auntExamineCert/queryCertCate',
    },
  },
  {
    name: HTTP_Certificate.submintExapmineOrder,
    config: {
      route: TRouterNameEnum_Certificate.Certificate,
      desc: '提交考试订单',
      url: '/b/order/createResource',
    },
  },
  {
    name: HTTP_Certificate.deleteExapmineOrder,
    config: {
      route: TRouterNameEnum_Certificate.ExamineDetail,
      desc: '删除考试订单',
      url: '/b/order/cancel',
    },
  },
  {
    name: HTTP_Certificate.queryOrderDetail,
    config: {
      route: TRouterNameEnum_Certificate.ExamineDetail,
      desc: '查询订单详情',
      url: '/b/order/queryInfo',
    },
  },
  {
    name: HTTP_Certificate.questionExercise,
    config: {
      route: TRouterNameEnum_Certificate.ExamineExercise,
      desc: '查询题库练习详情',
      url: '/b/auntExamineCert/questionExercise',
    },
  },
  {
    name: HTTP_Certificate.queryExamineRecordList,
    config: {
      route: TRouterNameEnum_Certificate.ExamineExercise,
      desc: '查询考试报名记录',
      url: '/b/order/queryPlatformOrderPageList',
    },
  },
  {
    name: HTTP_Certificate.perfectCertPersonInfoByOrder,
    config: {
      route: TRouterNameEnum_Certificate.ExamineDetail,
      desc: '家政公司完善证书考试信息(根据订单)',
      url: '/b/auntExamineCert/perfectCertPersonInfoByOrder',
    },
  },
  {
    name: HTTP_Certificate.perfectCertPersonInfoByAunt,
    config: {
      route: TRouterNameEnum_Certificate.ExamineDetail,
      desc: '家政公司完善证书考试信息(根据阿姨)',
      url: '/b/auntExamineCert/perfectCertPersonInfoByAunt',
    },
  },
  {
    name: HTTP_Certificate.updateOrderAddress,
    config: {
      route: TRouterNameEnum_Certificate.ExamineDetail,
      desc: '更新订单地址',
      url: '/b/orderaddress/add',
    },
  },
];

declare module '../../services/routeGroup' {
  interface RouteParams {
    Certificate: undefined;
    ExamineDetail: { id: Id; callback?: () => void };
    ExamineOrderPostAddress: { orderId: Id; callback?: () => void };
    ExamineExercise: { certId: Id; certName: string };
    StudentCertificate: { loadSubmitState?: number; courseId?: Id } | undefined;
  }
}
