import type { Label } from '../../shared/labels/api';
import type { Id } from '../../services/request/sent';
import { urlRow } from '../../services/urlTable';
import type { StudentFollowRecord } from './records';
import { studentLabels } from '../../shared/student/api';

export const TRouterNameEnum_Training_StudentFollowUp = {
  StudentFollowUp: 'StudentFollowUp',
  StudentFollowUpFilter: 'StudentFollowUpFilter',
  StudentFollowUpLabelAdd: 'StudentFollowUpLabelAdd',
  StudentFollowUpLabelManage: 'StudentFollowUpLabelManage',
  StudentFollowUpDetails: 'StudentFollowUpDetails',
  StudentFollowUpAdd: 'StudentFollowUpAdd',
} as const;

export const URLConfig_Training_StudentFollowUp = [
  studentLabels,
  urlRow(
    'queryStudentFollowUpListData',
    '/b/coursestudentclue/follow/queryPageList',
    '查询学员跟进列表',
    'StudentFollowUp',
  ),
  urlRow(
    'queryStudentFollowUpStatistics',
    '/b/coursestudentclue/follow/countStatistics',
    '查询学员跟进统计信息',
    'StudentFollowUp',
  ),
  urlRow(
    'addStudentFollowUpFllowInfo',
    '/b/coursestudentclue/follow/addFollow',
    '添加学员跟进信息',
    'StudentFollowUp',
  ),
  urlRow(
    'queryStudentFollowUpSource',
    '/b/coursestudentclue/follow/queryAllDictionary',
    '获取学员跟进来源',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'queryStudentFollowUpClass',
    '/b/coursestudentclue/follow/queryDictionary',
    '获取学员跟进课程',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'addCustomSourceOrClass',
    '/b/coursestudentclue/follow/addDictionary',
    '添加自定义来源或课程',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'deleteCustomSourceOrClass',
    '/b/coursestudentclue/follow/deleteDictionary',
    '删除自定义来源或课程',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'addStudentFollowUp',
    '/b/coursestudentclue/follow/add',
    '添加学员跟进',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'updateStudentFollowUp',
    '/b/coursestudentclue/follow/update',
    '修改学员跟进',
    'StudentFollowUpAdd',
  ),
  urlRow(
    'queryStudentFollowUpDetail',
    '/b/coursestudentclue/follow/query',
    '查询学员跟进详情',
    'StudentFollowUpDetails',
  ),
];

/** The list's filter: a label's id, a source's name, a staff member's id. */
export interface StudentFilter {
  label?: Id;
  source?: string;
  followUserId?: Id;
}

declare module '../../services/routeGroup' {
  interface RouteParams {
    StudentFollowUp: { courseId?: Id } | undefined;
    StudentFollowUpFilter:
      { filter?: StudentFilter; callback?: (filter: StudentFilter) => void } | undefined;
    StudentFollowUpLabelAdd: { id: Id; labels?: Label[] };
    StudentFollowUpLabelManage: undefined;
    StudentFollowUpDetails: { id: Id; callback?: () => void };
    /** Without a `student` the form adds one. */
    StudentFollowUpAdd:
      { student?: StudentFollowRecord; source?: string; callback?: () => void } | undefined;
  }
}
