/*
 * Holds the weekday names and joins the parts of an address, from province down to house number,
 * without separators.
 */
import type { ClientAddress } from '../records';

/**
 * Starts with Sunday, so the result of Date.getDay() can serve as the index: 0 gives 周日 and 6
 * gives 周六.
 */
export const WEEKDAY_LIST = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

/**
 * Just the fields that are joined, so a partial record will do. Missing parts become empty text,
 * and no place at all gives an empty string.
 */
type Place = Pick<ClientAddress, 'province' | 'city' | 'district' | 'address' | 'houseNumber'>;

/** An address on one line. */
export const _getAddr = (place?: Place | null): string =>
  [place?.province, place?.city, place?.district, place?.address, place?.houseNumber]
    .map((part) => part ?? '')
    .join('');
