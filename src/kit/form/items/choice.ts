export interface Choice {
  /** What is shown. */
  text: string;
  /** What tells the choice from others. */
  value?: string | number | null;
}

/** Numbers and the texts of their digits count as equal. */
const isSame = (a: unknown, b: unknown) =>
  a !== undefined && a !== null && b !== undefined && b !== null && String(a) === String(b);

const keyOf = ({ text, value }: Choice, byText: boolean) => (byText ? text : (value ?? text));

/** Whether an entry of a chosen list, a text or a record, stands for `choice`. */
export const matches = (entry: unknown, choice: Choice, byText = false): boolean =>
  isSame(
    entry && typeof entry === 'object' ? keyOf(entry as Choice, byText) : entry,
    keyOf(choice, byText),
  );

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

/** The single choice whose text or value is `value`. */
export const findChoice = <Item extends Choice>(
  value: unknown,
  dataSource: readonly Item[],
): Item | undefined =>
  dataSource.find((choice) => isSame(choice.text, value) || isSame(choice.value, value));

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
