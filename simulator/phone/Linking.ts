import { phone } from './phone';
import { showNotice } from './notice';

/**
 * The phone's link opener. Every link is recorded as "link.open"; apps named in
 * `phone.lack` as "link.weixin" or "link.tel" are not installed.
 */
const schemeOf = (url: string) => url.split(':')[0]!;
const isMissing = (url: string) =>
  phone.lack.includes('link') || phone.lack.includes(`link.${schemeOf(url)}`);

export const Linking = {
  async canOpenURL(url: string) {
    return !isMissing(url);
  },
  async openURL(url: string) {
    phone.calls.push({ operation: 'link.open', args: [url] });
    if (isMissing(url)) throw new Error(`Could not open URL '${url}'`);
    showNotice(`打开：${url}`);
    return true;
  },
  addEventListener: () => ({ remove() {} }),
  async getInitialURL() {
    return null;
  },
};
