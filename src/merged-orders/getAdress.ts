import type { MergedOrder } from './records';

/** The order's place in one line. A city that is a province of its own is named once. */
export const _getAdress = ({
  province,
  city,
  district,
  address,
}: Pick<MergedOrder, 'province' | 'city' | 'district' | 'address'>): string =>
  [province === city ? '' : province, city, district, address].map((part) => part ?? '').join('');
