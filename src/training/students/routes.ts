import type { Label } from '../../app/labelLibrary';
import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';
import type { StudentFollowRecord } from './records';

export const TRouterNameEnum_Training_StudentFollowUp = {
  StudentFollowUp: 'StudentFollowUp',
  StudentFollowUpFilter: 'StudentFollowUpFilter',
  StudentFollowUpLabelAdd: 'StudentFollowUpLabelAdd',
  StudentFollowUpLabelManage: 'StudentFollowUpLabelManage',
  StudentFollowUpDetails: 'StudentFollowUpDetails',
  StudentFollowUpAdd: 'StudentFollowUpAdd',
} as const;

export const HTTP_Training_StudentFollowUp = {
  queryStudentFollowUpListData: 'queryStudentFollowUpListData',
  queryStudentFollowUpStatistics: 'queryStudentFollowUpStatistics',
  addStudentFollowUpFllowInfo: 'addStudentFollowUpFllowInfo',
  queryStudentFollowUpSource: 'queryStudentFollowUpSource',
  queryStudentFollowUpClass: 'queryStudentFollowUpClass',
  addCustomSourceOrClass: 'addCustomSourceOrClass',
  deleteCustomSourceOrClass: 'deleteCustomSourceOrClass',
  addStudentFollowUp: 'addStudentFollowUp',
  updateStudentFollowUp: 'updateStudentFollowUp',
  queryStudentFollowUpDetail: 'queryStudentFollowUpDetail',
  updateStudentFollowUpLabel: 'updateStudentFollowUpLabel',
} as const;

export const URLConfig_Training_StudentFollowUp: URLConfigEntry[] = [
  {
    name: HTTP_Training_StudentFollowUp.queryStudentFollowUpListData,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUp,
      desc: '查询学员跟进列表',
      url: '/b/coursestudentclue/follow/queryPageList',
    },
  },
  {
    name: HTTP_Training_StudentFollowUp.queryStudentFollowUpStatistics,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUp,
      desc: '查询学员跟进统计信息',
      url: '/b/coursestudentclue/follow/countStatistics',
    },
  },
  {
    name: HTTP_Training_StudentFollowUp.addStudentFollowUpFllowInfo,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUp,
      desc: '添加学员跟进信息',
      url: '/b/coursestudentclue/follow/addFollow',
    },
  },
  {
    name: HTTP_Training_StudentFollowUp.queryStudentFollowUpSource,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUpAdd,
      desc: '获取学员跟进来源',
      url: '/b/coursestudentclue/follow/queryAllDictionary',
    },
  },
  {
    name: HTTP_Training_StudentFollowUp.queryStudentFollowUpClass,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUpAdd,
      desc: '获取学员跟进课程',
      url: '/b/coursestudentclue/follow/queryDictionary',
    },
  },
  {
    name: HTTP_Training_StudentFollowUp.addCustomSourceOrClass,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUpAdd,
      desc: '添加自定义来源或课程',
      url: '/b/coursestudentclue/follow/addDictionary',
    },
  },
  {
    name: HTTP_Training_StudentFollowUp.deleteCustomSourceOrClass,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUpAdd,
      desc: '删除自定义来源或课程',
      url: '/b/coursestudentclue/follow/deleteDictionary',
    },
  },
  {
    name: HTTP_Training_StudentFollowUp.addStudentFollowUp,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUpAdd,
      desc: '添加学员跟进',
      url: '/b/coursestudentclue/follow/add',
    },
  },
  {
    name: HTTP_Training_StudentFollowUp.updateStudentFollowUp,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUpAdd,
      desc: '修改学员跟进',
      url: '/b/coursestudentclue/follow/update',
    },
  },
  {
    name: HTTP_Training_StudentFollowUp.queryStudentFollowUpDetail,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUpDetails,
      desc: '查询学员跟进详情',
      url: '/b/coursestudentclue/follow/query',
    },
  },
  {
    name: HTTP_Training_StudentFollowUp.updateStudentFollowUpLabel,
    config: {
      route: TRouterNameEnum_Training_StudentFollowUp.StudentFollowUpLabelAdd,
      desc: '更新学员跟进标签',
      url: '/b/coursestudentclue/follow/updateLabels',
    },
  },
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
