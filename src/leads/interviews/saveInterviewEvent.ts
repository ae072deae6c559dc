import { MessageTips } from '../../services/MessageTips';
import { calendar } from '../../services/nativeAPI/calendar';
import type { InterviewEntry } from '../api';
import { clueTool } from '../clueTool';
import type { ClueInfo } from '../records';

const HOUR = 3600_000;

function locationOf(
  { auntName, interviewPlace, remark }: InterviewEntry,
  clue?: ClueInfo | null,
): string {
  const products = (clue?.productList ?? []).map(({ name }) => name ?? '').join(',');
  const place = clueTool.getInterViewAddress(interviewPlace);
  const parts = [`类型：${products}`, `家政员：${auntName}`, `面试地址:${place}`];
  return [...parts, ...(remark ? [`备注:${remark}`] : [])].join('   ');
}

/** Writes the hour before an interview into the phone's calendar, where the user lets it. */
export async function saveInterviewEvent(
  entry: InterviewEntry,
  clue?: ClueInfo | null,
): Promise<void> {
  await calendar.requestAccess();
  const access = await calendar.getAccess();
  if (access === 'denied' || access === 'restricted') MessageTips.showTips('未开启日历授权!');
  if (access !== 'authorized') return;
  try {
    const own = (await calendar.queryCalendars()).find(({ isPrimary }) => isPrimary);
    if (!own) return;
    await calendar.saveEvent(`客户:${clue?.customerName ?? ''} 的面试：`, {
      calendarId: own.id,
      startDate: new Date(entry.interviewTime - HOUR).toISOString(),
      endDate: new Date(entry.interviewTime).toISOString(),
      location: locationOf(entry, clue),
    });
  } catch {
    MessageTips.showTips('面试提醒未能写入手机日历');
  }
}
