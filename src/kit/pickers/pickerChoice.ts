import { rowOf, type PickerValue } from '../../services/pickerData';
import { plainSum } from '../../services/typedNumber';

/** What the wheels show, and what stands in the typed fields beside them. */
export interface PickerChoice {
  wheels: PickerValue[];
  typed: string[];
}

export interface PickerShape {
  columns: readonly (readonly PickerValue[])[];
  /** Number of typed fields: 0, 1 or 2. */
  fields: number;
}

/** A range such as 3000-5000 may come as one text. */
const pieces = (values: readonly PickerValue[]): PickerValue[] =>
  typeof values[0] === 'string' && values[0].includes('-') ? values[0].split('-') : [...values];

/** The typed fields follow the wheels: one holds them all, two hold the ends of a range. */
function typedFor(wheels: PickerValue[], { columns, fields }: PickerShape): string[] {
  if (fields === 0) return [];
  if (fields === 1) return [wheels.join('-')];
  return (columns.length > 1 ? wheels : pieces(wheels)).map(String);
}

/** A wheel stands on its first item when the selected one is not there; what was typed stays. */
export function startChoice(selected: readonly PickerValue[], shape: PickerShape): PickerChoice {
  const wanted = shape.columns.length > 1 ? pieces(selected) : selected;
  const wheels = shape.columns.map(
    (column, index) => column[Math.max(rowOf(column, wanted[index]), 0)] ?? '',
  );
  const shown = wheels.map((item, index) => wanted[index] || item);
  return { wheels, typed: typedFor([...shown, ...wanted.slice(shown.length)], shape) };
}

export function turnWheel(
  choice: PickerChoice,
  column: number,
  item: PickerValue,
  shape: PickerShape,
): PickerChoice {
  const wheels = [...choice.wheels];
  wheels[column] = item;
  const isNew = String(choice.wheels[column]) !== String(item);
  return { wheels, typed: isNew ? typedFor(wheels, shape) : choice.typed };
}

/** A wage is typed with or without its time. */
const wageOf = (typed: string) => plainSum(typed, '元/月');

/** The ends of a typed range, whatever dash or blank parts them. */
export const endsOf = (typed: string): string[] =>
  typed.split(/[-‐-―−－~～〜至到]+/).flatMap((end) => wageOf(end).split(/\s+/).map(wageOf));

export function confirmedValues(
  { wheels, typed }: PickerChoice,
  { columns, fields }: PickerShape,
): PickerValue[] {
  if (columns.length === 1) return [(fields === 0 ? wheels : typed).join('-')];
  if (fields === 0) return wheels;
  return fields === 1 ? endsOf(typed[0]!) : typed.map(wageOf);
}
