import { Linking } from 'react-native';
import { dialled } from '../../services/values/dialled';
import { MessageTips } from '../../services/feedback/MessageTips';
import { openDialler } from '../../services/nativeAPI/openDialler';

/** What is said when the app of a link does not open. Of any other the page itself tells. */
const failures: [RegExp, (message: string) => string][] = [
  [/^tel:/, (message) => `无法拨号,${message}`],
  [/^(weixin|wechat):/, () => '无法打开微信'],
  [/^alipays?:/, () => '无法打开支付宝'],
  [/^sms:/, () => '无法发送短信'],
  [/^mailto:/, () => '无法打开邮箱'],
];

/** What no web view can show belongs to an app of the phone. */
export const isPhoneLink = (address: string) =>
  /^(?!(https?|about|data|blob|file|javascript):)[a-z][a-z\d+.-]*:/i.test(address);

/** Hands the link to the phone when it is one of its apps'; else does nothing. */
export function openPhoneLink(address: string): void {
  const number = /^tel:/i.test(address) && dialled(address.slice('tel:'.length));
  if (number === undefined) {
    MessageTips.showTips('无法拨号，号码有误');
  } else if (isPhoneLink(address)) {
    const opening: Promise<unknown> = number ? openDialler(number) : Linking.openURL(address);
    opening.catch(({ message }: Error) => {
      const words = failures.find(([pattern]) => pattern.test(address))?.[1];
      if (words) MessageTips.showTips(words(message));
    });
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
