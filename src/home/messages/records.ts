import type { MessageLink } from './messageGoto';

export interface SiteMessage extends MessageLink {
  id: number | string;
  title: string;
  content: string;
  addTime: number | string;
  /** 1 once read. */
  readFlag?: number;
  scenarioType: number;
}
