import type { Id, Sent } from '../../services/request/sent';

/** When a worker is booked, as two days without a year: "03-01". */
export type ScheduleSpan = Sent<{ startTime: string; endTime: string }>;

/** A worker with her coming year. */
export type ScheduleRow = Sent<{ auntId: Id; auntName: string; itemList: ScheduleSpan[] }>;

/** One booking of a worker. */
export type ScheduleEntry = Sent<{
  id: Id;
  auntId: Id;
  /** 1 a contract, 2 entered by hand. */
  source: number;
  contractId: Id;
  customerName: string;
  customerPhone: string;
  productId: Id;
  productName: string;
  startTime: number;
  endTime: number;
}>;

/** One that is entered by hand, as it is sent. */
export interface Booking {
  auntId: Id;
  customerName: string;
  customerPhone: string;
  productId?: Id;
  startTime: number;
  endTime: number;
}
