import { isDigits } from '../../services/checks';

/** Stands for an upper bound of "about" the lower one. */
export const ABOUT = '左右';

/**
 * The bounds of a wage that was chosen or typed, the upper one maybe missing or "左右".
 * Nothing when the texts are none.
 */
export function wageOf(texts: readonly string[]): [floor: string, ceil: string] | undefined {
  const [floor = '', ceil = '', more] = texts.flatMap((text) =>
    text.replace(/^(\d+)左右$/, `$1-${ABOUT}`).split('-'),
  );
  const isWage = ceil ? isDigits(floor) && (ceil === ABOUT || isDigits(ceil)) : /^\d*$/.test(floor);
  return isWage && (more === undefined || more === ABOUT) ? [floor, ceil] : undefined;
}
