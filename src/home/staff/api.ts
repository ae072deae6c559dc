import { sortBy, type Page } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { EmployeeRecord } from '../../services/staff';
import type { EmployeeDraft } from './employee/employeeDraft';
import type { PostAuthRecord } from './records';

export const queryPosts = (query: { pageNum: number; pageSize: number }) =>
  request.post<Page<PostAuthRecord>>('/b/powergroup/queryPageList', query);

export const queryEmployee = (userId: Id) =>
  request.post<EmployeeRecord | null>('/b/employee/query', { userId });

export const saveEmployee = (employee: EmployeeDraft) =>
  request.post(employee.id ? '/b/employee/update' : '/b/employee/add', employee);

export type EmployeeLoginRecord = Sent<{
  addTime: number;
  /** Names the device. */
  action: string;
  ip: string;
}>;

const LOGIN = 5;

export const queryLogins = (employeeId: Id) =>
  request.post<Page<EmployeeLoginRecord>>('/b/actionlog/queryPageList', {
    pageSize: 20,
    actionKey: employeeId,
    type: LOGIN,
    pageNum: 0,
    sortInfos: sortBy('addTime'),
  });

/** A post with the tree of all permissions; without an id the tree alone, held by no post. */
export const queryPowerTree = (id?: Id) =>
  request.post<PostAuthRecord | null>('/b/powergroup/queryTreeById', id ? { id } : {});

export const savePost = (post: {
  id?: Id;
  haveRight: number;
  name: string;
  powerIdList: Id[];
  remark: string;
}) => request.post(post.id ? '/b/powergroup/update' : '/b/powergroup/add', post);
