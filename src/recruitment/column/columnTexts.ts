import type { ClueInfo } from '../../shared/lead/records';
import { initialOf } from '../../services/values/graphemes';

export const placeText = ({ city, district, address, dealUserName }: ClueInfo): string =>
  city
    ? `${city}${district ?? ''}${address ?? ''}`
    : `联系${initialOf(dealUserName)}老师（该线索归属的员工）`;
