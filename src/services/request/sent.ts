/**
 * A record as the back end sends it. Any field but `id`, however deep, may be
 * missing or null, whatever its description says:
 *
 *     export type ClueRecord = Sent<{ id: Id; name: string; labels: Label[] }>;
 *
 * A reader then has to say what a missing one means: `labels ?? []`.
 */
export type Sent<T> = T extends (...args: never[]) => unknown
  ? T
  : T extends readonly (infer Row)[]
    ? number extends T['length']
      ? Sent<Row>[]
      : T
    : T extends object
      ? { [Field in keyof T as Field extends 'id' ? Field : never]: T[Field] } & {
          [Field in keyof T as Field extends 'id' ? never : Field]?: Sent<T[Field]> | null;
        }
      : T;
