import type { ClueInfo } from '../../shared/lead/records';
import { firstSign } from '../../services/signs';

const isSet = (wage: unknown) => !!wage && wage !== '0';

/** The monthly wage as it was entered; both bounds are 0 when it is open. */
export function wageText({ requireParam }: Pick<ClueInfo, 'requireParam'>): string {
  const { salaryFloor, salaryCeil } = requireParam ?? {};
  const floor = isSet(salaryFloor) ? `${salaryFloor}-` : '';
  return `${floor}${isSet(salaryCeil) ? salaryCeil : ''}` || '面议';
}

export const placeText = ({ city, district, address, dealUserName }: ClueInfo): string =>
  city
    ? `${city}${district ?? ''}${address ?? ''}`
    : `联系${firstSign(dealUserName)}老师（该线索归属的员工）`;
