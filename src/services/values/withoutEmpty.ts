/** The addresses of a stored list. Some lists hold empty ones, which are no pictures. */
export const withoutEmpty = (addresses?: readonly (string | null)[] | null): string[] =>
  (addresses ?? []).flatMap((address) => address || []);
