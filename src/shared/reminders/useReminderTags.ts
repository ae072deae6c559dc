import { LabelType, queryLabels } from '../labels/api';
import { useLoad } from '../../kit/loading/useLoad';

/** The shop's tags for reminders. */
export const useReminderTags = (failureText: string) =>
  useLoad(queryLabels, [LabelType.reminder], { failed: failureText, onlyAfterChange: true });
