import type { ClueInfo } from '../../shared/lead/records';
import { firstSign } from '../../services/signs';

export const placeText = ({ city, district, address, dealUserName }: ClueInfo): string =>
  city
    ? `${city}${district ?? ''}${address ?? ''}`
    : `联系${firstSign(dealUserName)}老师（该线索归属的员工）`;
