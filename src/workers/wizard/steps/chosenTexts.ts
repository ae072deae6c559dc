/**
 * The record's texts after a press on one of a line's chips. `chosen` are the
 * line's chosen texts; what no chip stands for keeps its place in the record.
 */
export const chosenTexts = (
  held: readonly string[] | null | undefined,
  options: readonly string[],
  chosen: readonly string[],
): string[] => {
  const texts = held ?? [];
  return [
    ...texts.filter((text) => !options.includes(text) || chosen.includes(text)),
    ...chosen.filter((text) => !texts.includes(text)),
  ];
};
