/*
 * Gathers the requests for employees, their logins and their posts, with the types they send and
 * return. Each function just builds the request and returns its result, so failures are left to
 * the caller.
 */
import { sortBy, type Page } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { EmployeeRecord } from '../../services/staff';
import type { EmployeeDraft } from './employee/employeeDraft';
import type { PostAuthRecord } from './records';

export const queryPosts = (query: { pageNum: number; pageSize: number }) =>
  ask<Page<PostAuthRecord>>('/b/powergroup/queryPageList', query);

export const queryEmployee = (userId: Id) =>
  ask<EmployeeRecord | null>('/b/employee/query', { userId });

/**
 * The id decides: a draft that has one updates that employee, one without adds a new employee.
 */
export const saveEmployee = (employee: EmployeeDraft) =>
  employee.id ? set('/b/employee/update', employee) : change('/b/employee/add', employee);

export type EmployeeLoginRecord = Sent<{
  addTime: number;
  /** Names the device. */
  action: string;
  ip: string;
}>;

const LOGIN = 5;

/**
 * Asks for the first page alone, pages being counted from 0, so at most 20 logins are requested.
 */
export const queryLogins = (employeeId: Id) =>
  ask<Page<EmployeeLoginRecord>>('/b/actionlog/queryPageList', {
    pageSize: 20,
    actionKey: employeeId,
    type: LOGIN,
    pageNum: 0,
    sortInfos: sortBy('addTime'),
  });

/** A post with the tree of all permissions; without an id the tree alone, held by no post. */
export const queryPowerTree = (id?: Id) =>
  ask<PostAuthRecord | null>('/b/powergroup/queryTreeById', id ? { id } : {});

/**
 * As with employees, an id means an update and its absence a new post.
 */
export const savePost = (post: {
  id?: Id;
  haveRight: number;
  name: string;
  powerIdList: Id[];
  remark: string;
}) => (post.id ? set('/b/powergroup/update', post) : change('/b/powergroup/add', post));
