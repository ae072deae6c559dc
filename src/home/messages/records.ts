/*
 * Describes a message of the back end, together with the link fields that messageGoto reads.
 */
import type { Id, Sent } from '../../services/request/sent';
import type { MessageLink } from './messageGoto';

export type SiteMessage = MessageLink &
  Sent<{
    id: Id;
    title: string;
    content: string;
    addTime: number | string;
    /** 1 once read. */
    readFlag?: number;
    scenarioType: number;
  }>;
