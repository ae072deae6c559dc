import { isSame } from '../../services/values/isSame';
import type { LawyerCall, LegalAdviceInfo } from './records';

/** How the call to the lawyer stands: none, to be dialled, or cancelled and under review. */
export type CallStage = 'free' | 'active' | 'review';

export function stageOf(call?: LawyerCall | null): CallStage {
  if (!isSame(call?.state, 1)) return 'free';
  return isSame(call?.cancelState, 1) ? 'review' : 'active';
}

/** Hours, minutes and seconds. */
export const clockText = (seconds?: number): string =>
  seconds === undefined
    ? '--:--:--'
    : [seconds / 3600, (seconds / 60) % 60, seconds % 60]
        .map((part) => String(Math.floor(part)).padStart(2, '0'))
        .join(':');

/** Yuan of so many consultations. */
export const sumOf = (price: number, count: number): number =>
  Math.round(price * count * 100) / 100;

/** What a purchase costs, as far as it is known. */
export function priceText({ price, minBuyNum }: LegalAdviceInfo): string {
  const sum = price && minBuyNum ? sumOf(Number(price), Number(minBuyNum)) : '';
  return `${sum}元/${minBuyNum ?? ''}次`;
}
