import type { Id, Sent } from '../../../services/request/sent';
import type { MessageLink } from '../messageGoto';

/** A to-do reminder: a short note with a tag and a due time. */
export type TaskRemind = MessageLink &
  Sent<{
    id: Id;
    /** Text of its tag. */
    name: string;
    content: string;
    /** Due time, in milliseconds like `addTime`. */
    appointTime: number;
    addTime: number;
    addUserName: string;
  }>;
