export type PickerValue = string | number;

/** One name with what can be chosen below it, as a province with its cities. */
export type LinkedItem = {
  readonly [name: string]: readonly (LinkedItem | PickerValue)[] | undefined;
};

type Items = readonly (LinkedItem | PickerValue)[];
type Columns = readonly (readonly PickerValue[])[];

/** One column, linked ones, or a list of independent columns. */
export type PickerData = Items | Columns;

const nameOf = (item: LinkedItem | PickerValue): PickerValue =>
  typeof item === 'object' ? Object.keys(item)[0]! : item;

const childrenOf = (item: LinkedItem | PickerValue | undefined): Items =>
  (typeof item === 'object' && Object.values(item)[0]) || [];

const depthOf = (items: Items): number =>
  items.length && 1 + Math.max(...items.map((item) => depthOf(childrenOf(item))));

/** The position of a value in a column; values of different kinds are compared as texts. */
export const rowOf = (column: readonly PickerValue[], value: PickerValue | undefined): number =>
  column.findIndex((item) => item === value || String(item) === String(value));

const dayOf = (label: PickerValue | undefined) => Number(/^(\d+)日/.exec(String(label))?.[1]);

/**
 * The row of a value, or else the first. A day is known by its number, since its weekday is another in
 * each month; a month too short for it has its last one.
 */
function standInRow(column: readonly PickerValue[], value: PickerValue | undefined): number {
  const row = rowOf(column, value);
  return Math.max(row < 0 ? column.findLastIndex((item) => dayOf(item) <= dayOf(value)) : row, 0);
}

const areColumns = (data: PickerData): data is Columns => Array.isArray(data[0]);

function linkedColumns(data: Items, wanted: readonly PickerValue[]): PickerValue[][] {
  let items = data;
  return Array.from({ length: depthOf(data) }, (_, level) => {
    const names = items.map(nameOf);
    items = childrenOf(items[standInRow(names, wanted[level])]);
    return names;
  });
}

/** The columns for a choice, and the choice with what stands in for whatever is not there. */
export function standOn(data: PickerData, wanted: readonly PickerValue[]) {
  const columns = areColumns(data) ? data : linkedColumns(data, wanted);
  const rows = columns.map((column, index) => standInRow(column, wanted[index]));
  const values = columns.flatMap((column, index) => column.slice(rows[index], rows[index]! + 1));
  return { columns, rows, values };
}
