import { isSame } from '../services/values/isSame';
import type { CourseRecord } from './records';

export const TOO_FINE = '价格最多设置2位小数';

type Priced = Pick<CourseRecord, 'productDock' | 'salePrice' | 'marketPrice'>;

/** What a student pays, in fen: the company's own price once it has set one. */
export function salePriceOf({ productDock, salePrice }: Priced): number {
  // Sums may come as texts, which would be joined.
  const adjustment = Number(productDock?.adjustPrice ?? 0);
  const base = Number(productDock?.salePrice ?? 0);
  return adjustment && base ? adjustment + base : Number(salePrice ?? 0);
}

/** Whether that price is known. One that did not come is no gift. */
export const hasPrice = (course: Priced): boolean =>
  salePriceOf(course) > 0 || isSame(course.salePrice, 0);

/** The price before any reduction, in fen. */
export const marketPriceOf = ({ productDock, marketPrice }: Priced): number =>
  Number(productDock?.marketPrice ?? 0) || Number(marketPrice ?? 0);

export const isOnShelf = ({ productDock }: Pick<CourseRecord, 'productDock'>): boolean =>
  isSame(productDock?.state, 1);

export const isFree = ({ saleMode }: Pick<CourseRecord, 'saleMode'>): boolean =>
  isSame(saleMode, 1);
