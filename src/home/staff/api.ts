import type { PageAnswer } from '../../kit/list/PagedList';
import type { SortInfo } from '../../kit/list/pageQuery';
import { request } from '../../services/request/request';
import type { EmployeeRecord, PostAuthRecord } from './records';

export const queryEmployees = (query: {
  excludeAdminFlag: number;
  pageNum: number;
  pageSize: number;
  sortInfos: SortInfo[];
  nameLike: string;
  phone: string;
}) => request.post<PageAnswer<EmployeeRecord> | null>('/b/employee/queryPageList', query);

export const queryPosts = (query: { pageNum: number; pageSize: number }) =>
  request.post<PageAnswer<PostAuthRecord> | null>('/b/powergroup/queryPageList', query);
