/** What only groups the digits: also long dashes, and the unseen marks around a copied number. */
const GROUPING = /[\s().·−\u200B-\u206F-]+/g;

/**
 * A whole mobile, landline or service number, and the extension after it. What else stands there is
 * none of its digits: a second number, a house.
 */
const LINE =
  /(?<!\d)((?:(?:\+|00)?86-?)?(?:1[3-9](?:-?\d){9}|0[1-9]\d{1,2}-?\d{3,4}-?\d{4}|[48]00(?:-?\d){7}))(?!\d)(?:[-,]+(\d{1,6})(?!-?\d))?/;

/**
 * The number as it may go to the phone's dialler, which waits at a comma: before an extension,
 * whatever is written there. Nothing without digits, and nothing with `*` or `#`: it would be a code
 * for the telephone network, such as the one that forwards all calls.
 */
export function dialled(number: string): string | undefined {
  let plain = number;
  try {
    plain = decodeURIComponent(number).normalize('NFKC');
  } catch {
    return undefined;
  }
  if (/[*#]/.test(plain)) return undefined;
  const text = plain.replace(GROUPING, '-').replace(/[^\d+-]+/g, ',');
  const [, line = text, extension = ''] = LINE.exec(text) ?? [];
  return /\+?\d(.*\d)?/.exec(`${line},${extension}`.replace(/-/g, ''))?.[0];
}
