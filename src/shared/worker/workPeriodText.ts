import { isEmpty } from '../../services/values/checks';
import { timeTool } from '../../services/publicTool/timeTool';
import type { WorkExperience } from './records';

/**
 * "2024-03-01 至 2025-02-01". Words of the worker's own replace an end that may have stood
 * there before. `gap` stands before an end that was entered, but not before "至今".
 */
export function workPeriodText(experience: WorkExperience, gap = ''): string {
  const { startTime, endTime, selfDefineTime } = experience;
  const end = timeTool.YYYY_MM_DD(endTime);
  const words = isEmpty(selfDefineTime) ? end && `至 ${end}` : selfDefineTime;
  return `${timeTool.YYYY_MM_DD(startTime)} ${words ? `${gap}${words}` : '至今'}`.trimStart();
}
