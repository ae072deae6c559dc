/**
 * The number as it may go to the phone's dialler, or nothing: with `*` or `#` it would be a code
 * for the telephone network, such as the one that forwards all calls.
 */
export function dialled(number: string): string | undefined {
  let plain = number;
  try {
    plain = decodeURIComponent(number);
  } catch {
    return undefined;
  }
  return /^[\d+\-\s(),]+$/.test(plain) ? plain.trim() : undefined;
}
