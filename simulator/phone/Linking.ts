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
  /** An iPhone says no only to the schemes that its host names in Info.plist, and this one names none. */
  async canOpenURL(url: string) {
    if (isMissing(url) && phone.os === 'ios') throw new Error(`Unable to open URL: ${url}`);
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
