/** A record's id: some resources send a number, some a text. */
export type Id = string | number;

/**
 * A record as the back end sends it. Any field but `id`, however deep, may be
 * missing or null, whatever its description says:
 *
 *     export type ClueRecord = Sent<{ id: Id; name: string; labels: Label[] }>;
 *
 * A reader then has to say what a missing one means: `labels ?? []`.
 */
export type Sent<T> = T extends readonly (infer Row)[]
  ? number extends T['length']
    ? Sent<Row>[]
    : T
  : T extends object
    ? T extends { id: infer Id }
      ? { id: Id } & Fields<Omit<T, 'id'>>
      : Fields<T>
    : T;

type Fields<T> = {
  [Field in keyof T]?: Field extends 'id' ? T[Field] : Sent<T[Field]> | null;
};

/** A text of such a record. Digits may come as a number. */
export type SentText = string | number | null;

/** A flag or a number of such a record: the back end sends numbers, the forms the texts of their digits. */
export type Digit = number | string;
