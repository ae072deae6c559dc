/** A choice of a row: a text that is its own value, or one that stands for another. */
export type RowOption<Value> = string | { text: string; value: Value };

export const asRecord = <Value>(option: RowOption<Value>) =>
  typeof option === 'string' ? { text: option, value: option as Value } : option;
