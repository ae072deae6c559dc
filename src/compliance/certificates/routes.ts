import type { Id } from '../../services/request/sent';
import { urlRow } from '../../services/urlTable';

export const TRouterNameEnum_Certificate = {
  Certificate: 'Certificate',
  ExamineDetail: 'ExamineDetail',
  ExamineOrderPostAddress: 'ExamineOrderPostAddress',
  ExamineExercise: 'ExamineExercise',
  StudentCertificate: 'StudentCertificate',
} as const;

export const URLConfig_Certificate = [
  urlRow('queryCalssList', '/b/auntExamineCert/queryCertCate', '查询课程列表', 'Certificate'),
  urlRow('submintExapmineOrder', '/b/order/createResource', '提交考试订单', 'Certificate'),
  urlRow('deleteExapmineOrder', '/b/order/cancel', '删除考试订单', 'ExamineDetail'),
  urlRow('queryOrderDetail', '/b/order/queryInfo', '查询订单详情', 'ExamineDetail'),
  urlRow(
    'questionExercise',
    '/b/auntExamineCert/questionExercise',
    '查询题库练习详情',
    'ExamineExercise',
  ),
  urlRow(
    'queryExamineRecordList',
    '/b/order/queryPlatformOrderPageList',
    '查询考试报名记录',
    'ExamineExercise',
  ),
  urlRow(
    'perfectCertPersonInfoByOrder',
    '/b/auntExamineCert/perfectCertPersonInfoByOrder',
    '家政公司完善证书考试信息(根据订单)',
    'ExamineDetail',
  ),
  urlRow(
    'perfectCertPersonInfoByAunt',
    '/b/auntExamineCert/perfectCertPersonInfoByAunt',
    '家政公司完善证书考试信息(根据阿姨)',
    'ExamineDetail',
  ),
  urlRow('updateOrderAddress', '/b/orderaddress/add', '更新订单地址', 'ExamineDetail'),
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
