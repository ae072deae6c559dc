/*
 * Requests about course students. Each `urlRow` constant describes one endpoint, and the functions
 * pass its `config` to `ask` or `set`. Labels are read out of the follow-up detail but saved
 * through an endpoint of their own.
 */
import type { Page } from '../../services/request/page';
import { ask, set } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { Label } from '../labels/api';
import type { CourseStudentRel, StudentCountSummary } from './records';
import { urlRow } from '../../services/navigation/urlTable';

export const studentLabels = urlRow(
  'updateStudentFollowUpLabel',
  '/b/coursestudentclue/follow/updateLabels',
  '更新学员跟进标签',
  'StudentFollowUpLabelAdd',
);

export const studentDetail = urlRow(
  'queryStudentFollowUpDetail',
  '/b/coursestudentclue/follow/query',
  '查询学员跟进详情',
  'StudentFollowUpDetails',
);

export const studentCounts = urlRow(
  'queryStatisticsCount',
  '/b/coursestudentrel/queryStatisticsCount',
  '查询学员统计数据',
  'OnlineTrainStudent',
);
export const studentList = urlRow(
  'queryClassStudentInfo',
  '/b/coursestudentrel/queryPageList',
  '查询课程学员关联信息列表',
);

/**
 * The empty body carries no filter, so the counts don't follow a list's query.
 */
export const queryStatisticsCount = () => ask<StudentCountSummary | null>(studentCounts.config, {});

/**
 * Only the paging is required; the other fields narrow the list.
 */
export interface CourseStudentQuery {
  pageNum: number;
  pageSize: number;
  buyFlag?: 0 | 1;
  certificateFlag?: 0 | 1;
  /** 1 recorded, 2 live */
  courseType?: number;
  loadSubmitState?: number;
  courseId?: Id;
  phone?: string;
}

export const queryClassStudentInfo = (query: CourseStudentQuery) =>
  ask<Page<CourseStudentRel>>(studentList.config, query);

/**
 * Null means that no student came back, while a student without labels gives an empty list, so
 * callers can tell the two apart.
 */
export async function queryStudentLabels(id: Id) {
  const student = await ask<{ labels?: Label[] | null } | null>(studentDetail.config, { id });
  return student && (student.labels ?? []);
}

export const saveStudentLabels = (id: Id, labels: { content?: string | null }[]) =>
  set(studentLabels.config, { id, labels });
