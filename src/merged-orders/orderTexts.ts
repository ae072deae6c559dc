import type { MergedOrder } from './records';

export const isOpenOrder = ({ orderState }: Partial<MergedOrder>) => Number(orderState) === 1;

/** Metres that no order is away. Where the phone has told no position, the back end counts from 0, 0. */
const TOO_FAR = 8_000_000;

/** From the metres that the back end tells. */
export const distanceText = (metres?: number | null) => {
  if (Number(metres) > TOO_FAR) return '--km';
  return `${metres ? (metres / 1000).toFixed(2) : '0'}km`;
};
