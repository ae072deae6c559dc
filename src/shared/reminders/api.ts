import { change } from '../../services/request/request';
import type { Id } from '../../services/request/sent';

export const addReminder = (reminder: {
  /** Epoch milliseconds as a text. */
  appointTime: string;
  content: string;
  /** Text of the tag. */
  name: string;
  /** What the reminder opens. */
  linkPage?: number;
  linkParam?: { id: Id };
}) => change('/b/taskremind/add', reminder);
