import { isEmpty } from '../../services/checks';
import { timeTool } from '../../services/publicTool/timeTool';
import type { WorkExperience } from './records';

/**
 * "2024-03-01 至 2025-02-01". Words of the worker's own replace an end that may have stood
 * there before. `gap` stands before an end that was entered, but not before "至今".
 */
export function workPeriodText(experience: WorkExperience, gap = ''): string {
  const { startTime, endTime, selfDefineTime } = experience;
  const start = timeTool.YYYY_MM_DD(startTime) || '--';
  if (!isEmpty(selfDefineTime)) return `${start} ${gap}${selfDefineTime}`;
  return endTime ? `${start} ${gap}至 ${timeTool.YYYY_MM_DD(endTime)}` : `${start} 至今`;
}
