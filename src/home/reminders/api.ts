import { getUrl } from '../../app/config';
import type { PageAnswer } from '../../kit/list/PagedList';
import type { SortInfo } from '../../kit/list/pageQuery';
import { request } from '../../services/request/request';
import { HTTP_Message } from '../messages/routes';
import type { TaskRemind } from './records';

/** Whether a reminder's time is still to come. */
export enum RemindState {
  pending = 0,
  expired = 1,
}

export const queryReminders = (query: {
  pageNum: number;
  pageSize: number;
  state: RemindState;
  sortInfos: SortInfo[];
  /** Text of the tag, empty for all. */
  name: string;
}) =>
  request.post<PageAnswer<TaskRemind> | null>(getUrl(HTTP_Message.queryRemindMessageList), query);

export const deleteReminder = (id: TaskRemind['id']) =>
  request.post<unknown>('/b/taskremind/delete', { id });
