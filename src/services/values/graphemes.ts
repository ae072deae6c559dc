/**
 * A grapheme, which people see as one character: a flag, or any character with
 * the accents, tones of skin and further pictures that are joined to it.
 * `Intl.Segmenter` takes its place once Hermes has it.
 */
const GRAPHEME =
  /(?:[\u{1F1E6}-\u{1F1FF}]{2}|\r\n|[^])(?:[\u0300-\u036F]|[\u20D0-\u20FF]|[\uFE00-\uFE0F]|[\u{1F3FB}-\u{1F3FF}]|[\u{E0020}-\u{E01EF}]|\u200D[^])*/gu;

/** Also of a text in digits, which may come as a number. */
export const graphemesOf = (text?: string | null): string[] =>
  String(text ?? '').match(GRAPHEME) ?? [];

/** The beginning of a text, never with half a character at its end. */
export const firstGraphemes = (text: string | null | undefined, count: number): string =>
  graphemesOf(text).slice(0, count).join('');

/** The surname of a Chinese name, also after a blank that was pasted before it. */
export const initialOf = (name?: string | null): string => firstGraphemes(name?.trimStart(), 1);

/** The same text, or the beginning of a longer one and `more`, which says that it goes on. */
export function shortened(text: string | null | undefined, longest: number, more = '...'): string {
  const graphemes = graphemesOf(text);
  return graphemes.length > longest ? graphemes.slice(0, longest).join('') + more : (text ?? '');
}
