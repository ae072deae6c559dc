import { LabelType, queryLabels, type Label } from '../labels/api';
import { useLoad } from '../../kit/useLoad';

/** The shop's tags for reminders, loaded once. */
export const useReminderTags = (failureText: string): Label[] =>
  useLoad(queryLabels, [LabelType.reminder], { failed: failureText }).value ?? [];
