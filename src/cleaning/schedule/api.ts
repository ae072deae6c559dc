import type { Page } from '../../services/request/page';
import { asQuery } from '../../services/request/operations';
import { request } from '../../services/request/request';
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
  request.post<Page<AuntCleanServiceSchedule>>(
    asQuery('/b/cleanserviceorder/auntCleanServiceScheduleStatistics'),
    query,
  );
