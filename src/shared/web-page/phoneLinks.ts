import { Linking } from 'react-native';
import { dialled } from '../../services/dialled';
import { MessageTips } from '../../services/MessageTips';
import { openDialler } from '../../services/openDialler';

/** Links that belong to an app of the phone, and what is said when it does not open. */
const failures: [RegExp, (message: string) => string][] = [
  [/^tel:/, (message) => `无法拨号,${message}`],
  [/^(weixin|wechat):/, () => '无法打开微信'],
  [/^alipays?:/, () => '无法打开支付宝'],
  [/^sms:/, () => '无法发送短信'],
  [/^mailto:/, () => '无法打开邮箱'],
];

const wordsOf = (address: string) => failures.find(([pattern]) => pattern.test(address))?.[1];

export const isPhoneLink = (address: string) => !!wordsOf(address);

/** Hands the link to the phone when it is one of its apps'; else does nothing. */
export function openPhoneLink(address: string): void {
  const words = wordsOf(address);
  const number = address.startsWith('tel:') && dialled(address.slice('tel:'.length));
  if (number === undefined) {
    MessageTips.showTips('无法拨号，号码有误');
  } else if (words) {
    const opening: Promise<unknown> = number ? openDialler(number) : Linking.openURL(address);
    opening.catch(({ message }: Error) => MessageTips.showTips(words(message)));
  }
}

/** What a page posts to have a number dialled. */
export function dialFromMessage(message: string, open = openPhoneLink): void {
  let value: unknown;
  try {
    value = JSON.parse(message)?.value;
  } catch {
    return;
  }
  if (typeof value === 'string' && value.startsWith('tel:')) open(value);
}
