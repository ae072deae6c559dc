import { Linking } from 'react-native';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';

/** Links that belong to an app of the phone, and what is said when it does not open. */
const failures: [RegExp, (failure: unknown) => string][] = [
  [/^tel:/, (failure) => `无法拨号,${failureText(failure)}`],
  [/^(weixin|wechat):/, () => '无法打开微信'],
  [/^alipay:/, () => '无法打开支付宝'],
];

const failureOf = (address: string) => failures.find(([pattern]) => pattern.test(address))?.[1];

export const isPhoneLink = (address: string) => !!failureOf(address);

/** Hands the link to the phone when it is one of its apps'; else does nothing. */
export function openPhoneLink(address: string): void {
  const tell = failureOf(address);
  if (tell) Linking.openURL(address).catch((failure) => MessageTips.showTips(tell(failure)));
}

/** What a page posts to have a number dialled. */
export function dialFromMessage(message: string): void {
  let value: unknown;
  try {
    value = JSON.parse(message)?.value;
  } catch {
    return;
  }
  if (typeof value === 'string' && value.startsWith('tel:')) openPhoneLink(value);
}
