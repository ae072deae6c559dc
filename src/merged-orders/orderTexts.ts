import type { MergedOrder } from './records';

export const isOpenOrder = ({ orderState }: Partial<MergedOrder>) => Number(orderState) === 1;

/** From the metres that the back end tells. */
export const distanceText = (metres?: number | null) =>
  `${metres ? (metres / 1000).toFixed(2) : '0'}km`;
