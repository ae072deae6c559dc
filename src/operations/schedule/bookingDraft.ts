import { timeOn } from '../../services/values/dates';
import { isSame } from '../../services/values/isSame';
import { timeTool } from '../../services/publicTool/timeTool';
import type { Id, Sent } from '../../services/request/sent';
import { holdsMobile } from '../../services/values/checks';
import type { Booking, ScheduleEntry } from './records';

/** A booking while it is written. */
export interface BookingDraft {
  customerName: string;
  customerPhone: string;
  /** The service's name. */
  service: string;
  /** Days, "YYYY-MM-DD". */
  start: string;
  end: string;
  auntId?: Id;
  /** Known once she was chosen, or looked up: the booking needs her id alone. */
  auntName?: string;
}

export const draftOf = (entry: ScheduleEntry | undefined, auntId?: Id): BookingDraft => ({
  customerName: entry?.customerName ?? '',
  customerPhone: String(entry?.customerPhone ?? ''),
  service: entry?.productName ?? '',
  start: timeTool.YYYY_MM_DD(entry?.startTime),
  end: timeTool.YYYY_MM_DD(entry?.endTime),
  auntId: entry?.auntId ?? auntId,
});

/** What the user has to mend first. */
export function problemIn(draft: BookingDraft, callName: string): string | undefined {
  if (!draft.customerName) return '请输入客户姓名';
  if (!holdsMobile(draft.customerPhone)) return '请填写正确的手机号';
  if (!draft.service) return '请选择服务类型';
  if (!draft.start) return '请选择开始时间';
  if (!draft.end) return '请选择结束时间';
  if (draft.start > draft.end) return '结束时间不能早于开始时间';
  return draft.auntId ? undefined : `请选择${callName}`;
}

/** An unchanged service keeps its id, also when it is no longer offered. */
export function bookingOf(
  draft: BookingDraft,
  products: readonly Sent<{ id: Id; name: string }>[],
  entry?: ScheduleEntry,
): Booking {
  const held = isSame(entry?.productName, draft.service) ? entry?.productId : undefined;
  return {
    auntId: draft.auntId ?? '',
    customerName: draft.customerName,
    customerPhone: draft.customerPhone,
    productId: held ?? products.find(({ name }) => name === draft.service)?.id,
    startTime: timeOn(draft.start, '00:00:00', entry?.startTime),
    endTime: timeOn(draft.end, '00:00:00', entry?.endTime),
  };
}
