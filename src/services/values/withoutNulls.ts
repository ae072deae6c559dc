/** The record without the fields that hold nothing: a default then stands in for null, too. */
export const withoutNulls = <T extends object>(record: T) =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== undefined && value !== null),
  ) as { [Field in keyof T]?: NonNullable<T[Field]> };
