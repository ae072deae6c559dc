import { isSame } from '../../../services/values/isSame';
import type { SentText } from '../../../services/request/sent';

export interface Choice {
  /** What is shown. */
  text?: SentText;
  /** What tells the choice from others. Where it is missing or empty, the text does. */
  value?: SentText;
}

const keyOf = ({ text, value }: Choice, byText: boolean) =>
  byText || isSame(value, '') ? text : value;

/** Whether an entry of a chosen list, a text or a record, stands for `choice`. */
export const matches = (entry: SentText | Choice, choice: Choice, byText = false): boolean =>
  isSame(entry && typeof entry === 'object' ? keyOf(entry, byText) : entry, keyOf(choice, byText));

/** The choices that a list of texts or records stands for, in the order of `dataSource`. */
export const chosenOf = <Item extends Choice>(
  value: unknown,
  dataSource: readonly Item[],
  byText = false,
): Item[] =>
  Array.isArray(value)
    ? dataSource.flatMap((choice) =>
        value.filter((entry) => matches(entry, choice, byText)).map(() => ({ ...choice })),
      )
    : [];

/** The chosen list after a press on a chip of a multiple choice. */
export function toggled<Item extends Choice>(
  chosen: Item[],
  choice: Item,
  isChosen: boolean,
  byText = false,
): Item[] {
  const others = chosen.filter((entry) => !matches(entry, choice, byText));
  return isChosen && others.length < chosen.length ? others : [...chosen, { ...choice }];
}
