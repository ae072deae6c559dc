/** The parts that are there, in one text: a missing one leaves no gap and no "null". */
export const joined = (
  parts: readonly (string | number | false | null | undefined)[],
  separator = ' ',
): string => parts.filter((part) => part || part === 0).join(separator);
