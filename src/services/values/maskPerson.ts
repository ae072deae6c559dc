import type { SentText } from '../request/sent';
import { graphemesOf } from './graphemes';

/* What identifies a person is shown in part. */

/** The ends of a name. */
export function maskName(name?: string | null): string {
  const characters = graphemesOf(name);
  const last = characters.length > 2 ? characters.at(-1) : '';
  return characters.length < 2 ? '*' : `${characters[0]}*${last}`;
}

/** "330102****1234". Short texts would show too much of themselves and give the empty text. */
export function maskIdNumber(number?: SentText, showTail = true): string {
  const text = String(number ?? '');
  return text.length > 8 ? `${text.slice(0, 6)}****${showTail ? text.slice(-4) : ''}` : '';
}

/** "138****0001", with whatever stands around the number. */
export const maskPhone = (phone?: SentText): string =>
  String(phone ?? '').replace(/\d{7,}/, (run) => `${run.slice(0, 3)}****${run.slice(-4)}`);
