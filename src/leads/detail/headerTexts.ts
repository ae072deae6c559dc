import { joined } from '../../services/joined';
import type { ClueInfo } from '../../shared/lead/records';

/** "朋友介绍 | 月嫂 育儿嫂" */
export function demandText({ source, productList }: Partial<ClueInfo>): string {
  const products = !!productList?.length && `| ${joined(productList.map(({ name }) => name))}`;
  return joined([source, products]);
}

export function addressText(lead: Partial<ClueInfo>): string {
  const { province, city, district, address, houseNumber, extendParamList } = lead;
  const place = joined([province, city, district, address, houseNumber], '');
  if (!place) return '暂无';
  const extras = (extendParamList ?? []).map(
    ({ paramName, paramValue }) => paramValue && `${paramName ?? ''} ${paramValue}`,
  );
  return joined([place, ...extras]);
}

const FOLDED = 67;

export function remarkText(remark: string, isUnfolded: boolean) {
  const signs = [...remark];
  const isLong = signs.length > FOLDED;
  const shown = isLong && !isUnfolded ? signs.slice(0, FOLDED).join('') : remark;
  return { shown: shown || '暂无', isLong };
}
