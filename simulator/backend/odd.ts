/** From 0 to 1, and always the same for the same text. */
function chance(text: string): number {
  let hash = 2166136261;
  for (const letter of text) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

/**
 * An answer as a back end with a long history sends it: some fields null or
 * missing, numbers as texts, digits as numbers, some rows null. Which ones
 * depends on the seed alone. Ids stay: without them nothing could be opened.
 */
export function oddly(value: unknown, seed: string): unknown {
  const drawn = chance(seed);
  if (Array.isArray(value)) {
    return value.map((row, index) => {
      const place = `${seed}/${index}`;
      return row && typeof row === 'object' && chance(`${place}?`) < 0.08
        ? null
        : oddly(row, place);
    });
  }
  if (value && typeof value === 'object') {
    const fields = Object.entries(value).flatMap(([name, field]): [string, unknown][] => {
      const place = `${seed}/${name}`;
      const fate = /^id$|Id$|^key$/.test(name) ? 1 : chance(`${place}?`);
      if (fate < 0.06) return [];
      // A worker or an alliance may be called by digits alone.
      if (/name$/i.test(name) && typeof field === 'string' && fate > 0.9)
        return [[name, Math.floor(fate * 1e6)]];
      return [[name, fate < 0.12 ? null : oddly(field, place)]];
    });
    return Object.fromEntries(fields);
  }
  if (typeof value === 'number') return drawn < 0.3 ? String(value) : value;
  return typeof value === 'string' && /^[1-9]\d{0,14}$/.test(value) && drawn < 0.3
    ? Number(value)
    : value;
}
