import { useEffect, useState } from 'react';
import { getUrl } from '../../app/config';
import { HTTP_App } from '../../app/routes';
import type { PageResult } from '../../kit/list/pageQuery';
import { useNewest } from '../../kit/useNewest';
import { MessageTips } from '../../services/MessageTips';
import { request } from '../../services/request/request';
import type { ReminderTag } from './records';

const REMINDER_LABELS = 21;

const askTags = () =>
  request.post<Partial<PageResult<ReminderTag>> | null>(getUrl(HTTP_App.queryLabelList), {
    type: REMINDER_LABELS,
  });

/** The shop's tags for reminders, loaded once. */
export function useReminderTags(failureText: string): ReminderTag[] {
  const [tags, setTags] = useState<ReminderTag[]>([]);
  const newest = useNewest();
  useEffect(() => {
    newest(askTags()).then(
      (answer) => setTags(answer?.dataList ?? []),
      () => MessageTips.showTips(failureText),
    );
  }, [newest, failureText]);
  return tags;
}
