import { LabelType, queryLabels, type Label } from '../labels/api';
import { useLoad } from '../../kit/useLoad';

const askTags = () => queryLabels(LabelType.reminder);

/** The shop's tags for reminders, loaded once. */
export const useReminderTags = (failureText: string): Label[] =>
  useLoad(askTags, [], { failed: failureText }).value ?? [];
