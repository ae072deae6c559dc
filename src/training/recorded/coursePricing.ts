import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import { readSum } from '../../services/values/typedNumber';
import type { CourseConfig, CourseRecord } from '../records';

type Bounds = Pick<CourseRecord, 'minSalePrice' | 'maxSalePrice'>;

/** What keeps a typed price, in yuan, from being saved. A missing bound binds nothing. */
export function priceProblem(
  sale: string,
  { minSalePrice: min, maxSalePrice: max }: Bounds,
): string | undefined {
  // One with a third decimal may lie outside, too.
  const yuan = Number(sale);
  if (min && yuan < min / 100) return `设定的价格不得低于${yuanOf(min)}元`;
  if (max && yuan > max / 100) return `为了良好的市场价格规范，价格不得高于${yuanOf(max)}元`;
  return undefined;
}

/** The bounds of the price, and what a sale at the typed one earns. */
export function priceTip(sale: string, course: CourseRecord, config?: CourseConfig | null): string {
  const { minSalePrice: min, maxSalePrice: max, costPrice } = course;
  const bounds = [
    min ? `不得低于${yuanOf(min)}元` : '',
    max ? `不得高于${yuanOf(max)}元` : '',
  ].filter(Boolean);
  const earned = (Number(readSum(sale)) || (min ?? 0)) - (costPrice ?? 0);
  const referred = earned - (config?.referralRewardAmount ?? 0);
  return [
    bounds.length ? `调价${bounds.join('，')}。` : '',
    `当前预估收益为${yuanOf(earned)}元。`,
    isSame(config?.referralRewardFlag, 1) && referred > 0
      ? `由于您已开启转介绍奖励，当阿姨转介绍成功以后，你的收益将变成${yuanOf(referred)}元`
      : '',
  ].join('');
}
