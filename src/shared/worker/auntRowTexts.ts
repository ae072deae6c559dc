import { daysAhead } from '../../services/values/dates';
import { joined } from '../../services/values/joined';
import { timeTool } from '../../services/publicTool/timeTool';
import { ageText } from './ageText';
import { AuntCellSortTypeEnum, type AuntRecord } from './records';

const JUST_NOW = 300_000;

/** A number as the back end sends it, which may be its text; 0 without one. */
const amountOf = (sent?: number | null): number => Number(sent) || 0;

/** How long ago, in the words of the worker lists: the nearer, the more exact. */
function timeOfChange(sent?: number | string | null): string {
  const time = timeTool.epoch(sent);
  if (!time) return '- ';
  if (Date.now() - time < JUST_NOW) return '刚刚';
  const day = ['今天', '昨天', '前天'][-daysAhead(time)];
  return day ? `${day} ${timeTool.format(time, 'HH:mm')}` : timeTool.shortTime(time, 'MM-DD');
}

function distanceText(sent?: number | null): string {
  // Without a position nobody knows it.
  if (sent === undefined || sent === null) return '--';
  const metres = amountOf(sent);
  if (!metres) return '0 m';
  return metres > 1000 ? `${(metres / 1000).toFixed(1)} km` : `${metres.toFixed(1)} m`;
}

/** The line at the foot of a worker row tells by what the list is sorted. */
export function sortLine(aunt: AuntRecord, sortType?: AuntCellSortTypeEnum): string {
  if (sortType === AuntCellSortTypeEnum.update) return `${timeOfChange(aunt.updateTime)}更新`;
  if (sortType === AuntCellSortTypeEnum.create) return `${timeOfChange(aunt.addTime)}录入`;
  return `距离 ${distanceText(aunt.distance)}`;
}

/** "38岁 | 8年经验 | 安徽人", of which only what is known is told; 0 years are a value. */
export function knownFacts(
  age: string,
  { skills, detail }: Pick<AuntRecord, 'skills' | 'detail'>,
  beforePlace = ' | ',
): string {
  const years = skills?.workingLife ?? '';
  const place = detail?.nativePlace;
  const rest = joined([years !== '' && `${years}年经验`, place && `${place}人`], beforePlace);
  return joined([age, rest], ' | ');
}

export const factsLine = (aunt: AuntRecord): string =>
  knownFacts(ageText(aunt.identity?.age, ''), aunt, '| ');
