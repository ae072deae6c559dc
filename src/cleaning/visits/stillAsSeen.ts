import { yuanOf } from '../../services/values/money';
import { timeTool } from '../../services/publicTool/timeTool';
import { stillAs } from '../../services/request/stillAs';
import { STATE_LIST2, textOf } from '../clients/states';
import { nowAssigned } from './nowAssigned';
import type { AppointmentSummary } from './routes';

export type SeenVisit = Pick<AppointmentSummary, 'state' | 'serviceTime' | 'auntAssignRecordList'>;

/** What nobody changes over the head of a colleague, as the user reads it. */
const factsOf = (visit: Partial<SeenVisit>): string[] => [
  textOf(STATE_LIST2, visit.state ?? 0),
  timeTool.shortTime(visit.serviceTime, 'MM-DD HH:mm'),
  nowAssigned(visit)
    .map(({ auntName, auntCommission }) => `${auntName}（提成${yuanOf(auntCommission)}元）`)
    .join('、') || '无服务人员',
];

/**
 * Lets a visit be changed only while it is as the user has seen it, or as he has `sent` it himself.
 * Otherwise he is told how it is by now.
 */
export const stillAsSeen = (
  ask: () => Promise<SeenVisit | null | undefined>,
  seen: SeenVisit | null | undefined,
  onChanged?: (now: Partial<SeenVisit>) => void,
  sent?: SeenVisit,
): Promise<void> =>
  stillAs<SeenVisit>(
    seen,
    ask,
    factsOf,
    (now) => {
      onChanged?.(now);
      const before = factsOf(seen ?? {});
      const changed = factsOf(now).filter((fact, place) => fact !== before[place]);
      return `派工单已有变化：${changed.join('，')}`;
    },
    sent,
  );
