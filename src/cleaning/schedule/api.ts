import type { Page } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

/** The day of one worker. */
export type AuntCleanServiceSchedule = Sent<{
  auntName: string;
  itemList: {
    id: Id;
    startTime: number;
    endTime: number;
    customerName: string;
    productName: string;
    address: string;
  }[];
}>;

export const querySchedule = (query: {
  pageNum: number;
  phoneAndName?: string;
  /** Ids of services. */
  jobIntensionsList?: Id[];
  startTime: number;
  endTime: number;
}) =>
  ask<Page<AuntCleanServiceSchedule>>(
    '/b/cleanserviceorder/auntCleanServiceScheduleStatistics',
    query,
  );
