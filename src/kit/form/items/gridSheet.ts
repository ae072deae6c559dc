import { hostVersions } from '../../../services/nativeAPI/hostVersions';
import { hostDraws } from '../../hostDraws';
import { matches, toggled, type Choice } from './choice';

/** Value of the cell that lets the user add a choice. */
export const ADD_VALUE = '-999';

/** Whether the running host draws the sheet: an Android host does once it is new enough. */
export const hostDrawsSheet = (needsLongPress: boolean): boolean =>
  hostDraws(hostVersions.showChoosePicker[needsLongPress ? 'gridWithLongPress' : 'grid']);

export const typedChoice = (text: Choice['text']): Choice => ({ text, value: '' });

/** The host gives back copies, and what was typed there under a value of its own. */
export function fromHost<Item extends Choice>(
  answer: Item[] | null | undefined,
  dataSource: readonly Item[],
): Item[] {
  return (answer ?? []).map(
    (entry) =>
      dataSource.find((choice) => matches(entry, choice)) ?? (typedChoice(entry.text) as Item),
  );
}

/** The chosen list after a press on a cell; nothing when it would hold more than `limit`. */
export function pressed<Item extends Choice>(
  chosen: Item[],
  choice: Item,
  isMultiple: boolean,
  limit: number,
): Item[] | undefined {
  if (!isMultiple) return [choice];
  const isChosen = chosen.some((entry) => matches(entry, choice));
  const next = toggled(chosen, choice, isChosen);
  return !isChosen && next.length > limit ? undefined : next;
}

const ROW = 48;
const MOST_ROWS = 7;

/** Height of the sheet: three rows at least, seven at most; what is more scrolls. */
export function sheetHeight(choices: number, columns: number, headHeight: number): number {
  const rows = choices <= 3 ? 3 : Math.ceil(choices / columns);
  return ROW * Math.min(rows, MOST_ROWS) + headHeight + 20;
}
