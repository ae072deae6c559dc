/** What only groups the digits: also long dashes, and the unseen marks around a copied number. */
const GROUPING = /[\s().·−\u200B-\u206F-]+/g;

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
  const digits = plain.replace(GROUPING, '').replace(/[^\d+]+/g, ',');
  return /\+?\d(.*\d)?/.exec(digits)?.[0];
}
