import type { Sent } from '../../services/request/sent';
import { isEmpty, isMobile } from '../../services/values/checks';

/** Postal address of an employee's record. */
export interface EmployeeAddress {
  postProvince?: string;
  postCity?: string;
  postDetail?: string;
  postPhone?: string;
  postName?: string;
}

export type PostalAddress = Sent<EmployeeAddress>;

/** Province and city; a city that is its own province stands once. */
export const regionText = ({ postProvince, postCity }: PostalAddress): string =>
  [postProvince !== postCity && postProvince, postCity].filter(Boolean).join(' ');

/** What keeps an address from being saved: the first fault, in the words of its row. */
export function faultOf(
  { postCity, postDetail, postPhone, postName }: PostalAddress,
  isPhone: (phone: string) => boolean = isMobile,
): string | undefined {
  if (isEmpty(postCity)) return '请选择省市';
  if (isEmpty(postDetail)) return '请输入详细地址';
  if (isEmpty(postPhone)) return '请输入手机号';
  if (!isPhone(String(postPhone))) return '请输入正确的手机号';
  if (isEmpty(postName)) return '请输入收件人姓名';
  return undefined;
}
