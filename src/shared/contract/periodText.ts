import { timeTool } from '../../services/publicTool/timeTool';

interface Period {
  effectTime?: number | null;
  expireTime?: number | null;
}

/** "2026-05-01至2027-04-30"; a day that is not known reads "--". */
export const periodText = ({ effectTime, expireTime }: Period, between = '至'): string =>
  [effectTime, expireTime].map((day) => timeTool.YYYY_MM_DD(day) || '--').join(between);
