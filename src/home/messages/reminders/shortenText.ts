const ELLIPSIS = '…';

/** Width of a character against that of a Chinese one. */
const widthOf = (character: string) => (character.charCodeAt(0) < 0x2000 ? 0.6 : 1);

/** As many characters as have room, from the first on. */
function take(characters: string[], room: number): string[] {
  let used = 0;
  const end = characters.findIndex((character) => (used += widthOf(character)) > room);
  return end < 0 ? characters : characters.slice(0, end);
}

/**
 * Takes out the middle of a text that is longer than `room` Chinese characters.
 * The phones themselves do that for a single line only.
 */
export function shortenText(text: string, room: number): string {
  const characters = [...text.replace(/\s+/g, ' ')];
  if (take(characters, room).length === characters.length) return text;
  const half = (room - 1) / 2;
  const start = take(characters, half);
  const end = take(characters.toReversed(), half).toReversed();
  return start.join('') + ELLIPSIS + end.join('');
}
