import type { Id } from '../../services/request/sent';
import type { MessageLink } from './messageGoto';

export interface SiteMessage extends MessageLink {
  id: Id;
  title: string;
  content: string;
  addTime: number | string;
  /** 1 once read. */
  readFlag?: number;
  scenarioType: number;
}
