/**
 * What people see as one character: a flag, or any sign with the accents, tones of skin and
 * further pictures that are joined to it. `Intl.Segmenter`
 * takes its place once Hermes has it.
 */
const SIGN =
  /(?:[\u{1F1E6}-\u{1F1FF}]{2}|\r\n|[^])(?:[\u0300-\u036F]|[\u20D0-\u20FF]|[\uFE00-\uFE0F]|[\u{1F3FB}-\u{1F3FF}]|[\u{E0020}-\u{E01EF}]|\u200D[^])*/gu;

export const signsOf = (text?: string | null): string[] => text?.match(SIGN) ?? [];

/** The beginning of a text, never with half a character at its end. */
export const firstSigns = (text: string | null | undefined, count: number): string =>
  signsOf(text).slice(0, count).join('');

/** The surname of a Chinese name, also after a blank that was pasted before it. */
export const firstSign = (name?: string | null): string => firstSigns(name?.trimStart(), 1);

/** The same text, or the beginning of a longer one with a sign that more follows. */
export function shortened(text: string | null | undefined, longest: number, more = '...'): string {
  const signs = signsOf(text);
  return signs.length > longest ? signs.slice(0, longest).join('') + more : (text ?? '');
}
