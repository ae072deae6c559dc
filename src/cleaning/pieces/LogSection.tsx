import { timeTool } from '../../services/publicTool/timeTool';
import type { LoggedAction } from '../api';
import { OrderSection, retryOf, type LoadedPage } from './OrderSection';

interface LogSectionProps {
  from: LoadedPage<LoggedAction>;
  timeText?: (time?: number | null) => string;
}

/** What was done to an order or a visit. */
export const LogSection = ({ from, timeText = timeTool.YYYY_MM_DD_HH_mm }: LogSectionProps) => (
  <OrderSection
    title="修改记录"
    emptyText={from.value === undefined ? '' : '暂无'}
    retry={retryOf(from)}
    rows={(from.value?.dataList ?? []).map(({ addTime, action }) => [timeText(addTime), action])}
  />
);
