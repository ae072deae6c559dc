/*
 * Words a lead's demand as hours, products and native place joined by plus signs, for the summary
 * line above the matched workers.
 */
import { productNames } from '../shared/lead/clueTexts';
import { staticOptionList } from '../shared/lead/staticOptionList';
import type { ClueInfo } from '../shared/lead/records';

type Demand = Pick<ClueInfo, 'requireParam' | 'productList'> | null | undefined;

/** What a lead's workers are matched by, in one line: "钟点+月嫂,保洁+不限籍贯". */
export function getMatchParamInfo(lead: Demand): string {
  const asked = lead?.requireParam?.homeRequire;
  // A home requirement that is missing or not in workTimeList reads as 住家.
  const hours = staticOptionList.workTimeList.find(({ text }) => text === asked)?.text ?? '住家';
  const products = productNames(lead, ',');
  // Empty products drop out together with their plus: 住家+不限籍贯.
  return `${hours}+${products && `${products}+`}不限籍贯`;
}
