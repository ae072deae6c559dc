import { fullAddress } from '../../shared/lead/clueTexts';
import { joined } from '../../services/values/joined';
import { graphemesOf } from '../../services/values/graphemes';
import type { ClueInfo } from '../../shared/lead/records';

export function addressText(lead: Partial<ClueInfo>): string {
  const place = fullAddress(lead);
  if (!place) return '暂无';
  const extras = (lead.extendParamList ?? []).map(
    ({ paramName, paramValue }) => paramValue && `${paramName ?? ''} ${paramValue}`,
  );
  return joined([place, ...extras]);
}

const FOLDED = 67;

export function remarkText(remark: string, isUnfolded: boolean) {
  const graphemes = graphemesOf(remark);
  const isLong = graphemes.length > FOLDED;
  const shown = isLong && !isUnfolded ? graphemes.slice(0, FOLDED).join('') : remark;
  return { shown: shown || '暂无', isLong };
}
