/** What a badge says: nothing of none, and no number of three digits. */
export function badgeCount(given?: number | string | null): string | undefined {
  const count = Number(given);
  if (!(count > 0)) return undefined;
  return count > 99 ? '99+' : String(count);
}
