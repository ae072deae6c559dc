import { isSame } from '../../../services/values/isSame';
import type { SentText } from '../../../services/request/sent';

/** A choice of a row: a text that is its own value, or one that stands for another. */
export type RowOption<Value> = string | { text: string; value: Value };

export const asRecord = <Value>(option: RowOption<Value>) =>
  typeof option === 'string' ? { text: option, value: option as Value } : option;

interface Choice {
  text: string;
  value?: unknown;
}

/** Records that are chosen whole, with text and value. */
export const wholeRecords = <Row extends Choice>(rows?: readonly Row[] | null) =>
  (rows ?? []).map((row) => ({ text: row.text, value: row }));

const isRecord = (value: unknown): value is Choice => !!value && typeof value === 'object';

/** Two people may bear one name, and a record that was kept may have lost its value. */
export const isSameChoice = (one: unknown, other: unknown): boolean =>
  isRecord(one) && isRecord(other)
    ? one.text === other.text &&
      (!one.value || !other.value || String(one.value) === String(other.value))
    : isSame(one as SentText, other as SentText);

/**
 * What was chosen and is no longer offered, as options of their own. Where texts stand for other
 * values, such a value has lost its name.
 */
export function retiredOf<Value>(
  chosen: readonly Value[],
  offered: readonly RowOption<Value>[] | null | undefined,
) {
  const arePlain = !!offered?.every((option) => typeof option === 'string');
  return chosen.flatMap((value) => {
    const text = isRecord(value) ? value.text : arePlain && typeof value === 'string' && value;
    const isOffered = offered?.some((option) => isSameChoice(asRecord(option).value, value));
    return text && !isOffered ? [{ text, value }] : [];
  });
}

/** The same before the options of a sheet whose choice is kept as texts. */
export const withRetired = <Option extends { text: string }>(
  offered: readonly Option[],
  chosen: readonly string[],
) => [
  ...chosen
    .filter((held) => !offered.some(({ text }) => text === held))
    .map((text) => ({ text, value: text })),
  ...offered,
];
