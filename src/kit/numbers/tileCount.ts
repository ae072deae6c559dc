export function tileCount(messageSize?: number | string | null): string | undefined {
  const count = Number(messageSize);
  if (!(count > 0)) return undefined;
  return count > 99 ? '99+' : String(count);
}
