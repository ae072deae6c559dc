/*
 * Fetches the tags of one fixed label type, giving an empty array when the answer or its list is
 * missing.
 */
import { getUrl } from '../../app/config';
import { HTTP_App } from '../../app/routes';
import { request } from '../../services/request/request';
import type { ReminderTag } from './records';

const REMINDER = 21;

export async function askReminderTags(): Promise<ReminderTag[]> {
  const answer = await request.post(getUrl(HTTP_App.queryLabelList), { type: REMINDER });
  return answer?.dataList ?? [];
}
