import { isDigits } from '../../services/values/checks';
import type { ClueRequirement } from './records';
import type { Sent } from '../../services/request/sent';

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

/** What is wrong with a wage whose highest bound lies below the lowest. */
export const wageRefusal = ([floor, ceil]: [floor: string, ceil: string]): string | undefined =>
  ceil && Number(floor) > Number(ceil) ? '最大值不能小于最小值' : undefined;

type WageBounds = Sent<Pick<ClueRequirement, 'salaryFloor' | 'salaryCeil'>>;

/** A month's wage as workers read it: "5000-8000", "5000左右" or "6000". Empty when it is open. */
export function wageText({ salaryFloor, salaryCeil }: WageBounds): string {
  const [floor, ceil] = [salaryFloor, salaryCeil].map((bound) =>
    bound && bound !== '0' ? String(bound) : '',
  );
  if (!floor || floor === ceil) return ceil!;
  return ceil === ABOUT ? `${floor}${ABOUT}` : `${floor}-${ceil}`;
}
