/**
 * What a stored record adds to a form that was open while it came: the fields
 * that still hold what they held at the opening. What was typed since stays.
 */
export function untouched<Form extends object>(
  stored: { [Field in keyof Form]?: Form[Field] | null },
  opened: Form,
  held: Form,
): Partial<Form> {
  const fields = Object.keys({ ...opened, ...stored }) as (keyof Form)[];
  return Object.fromEntries(
    fields
      .filter((field) => held[field] === opened[field])
      .map((field) => [field, stored[field] ?? held[field]]),
  ) as Partial<Form>;
}
