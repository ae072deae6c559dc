import { productNames } from '../../shared/lead/clueTexts';
import { calendar } from '../../services/nativeAPI/phoneCalendar';
import type { InterviewEntry } from '../api';
import { interviewPlaces } from './interviewPlaces';
import type { ClueInfo } from '../../shared/lead/records';

const HOUR = 3600_000;

function locationOf(
  { auntName, interviewPlace, remark }: InterviewEntry,
  clue?: ClueInfo | null,
): string {
  const place = interviewPlaces.find(({ value }) => value === interviewPlace)?.text ?? '';
  const kinds = productNames({ productList: clue?.itemList ?? clue?.productList }, ',');
  const parts = [`类型：${kinds}`, `家政员：${auntName}`, `面试地址:${place}`];
  return [...parts, ...(remark ? [`备注:${remark}`] : [])].join('   ');
}

/** Writes the hour before an interview into the phone's calendar, or gives the words for why not. */
export async function saveInterviewEvent(
  entry: InterviewEntry,
  clue?: ClueInfo | null,
): Promise<string | undefined> {
  try {
    const access = await calendar.askForAccess();
    if (access === 'denied' || access === 'restricted') return '未开启日历授权';
    if (access !== 'authorized') return undefined;
    await calendar.saveEvent({
      title: `客户:${clue?.customerName ?? ''} 的面试：`,
      start: entry.interviewTime - HOUR,
      end: entry.interviewTime,
      location: locationOf(entry, clue),
    });
    return undefined;
  } catch {
    return '没能写入手机日历';
  }
}
