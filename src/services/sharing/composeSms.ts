import { Linking, Platform } from 'react-native';
import { failureOf } from '../failure';
import { MessageTips } from '../feedback/MessageTips';
import { watchFront } from '../navigation/navigationRef';
import { NETWORK_FAILURE } from '../request/envelope';
import { tell } from '../request/request';

/** The request shows its own failures. */
const shorten = (url: string) =>
  tell<{ url?: string } | null>('/core/shorturl/create', { url }, { showLoading: true });

/**
 * Composers end the text at "&" and "#" and decode it, some of them twice, so that escaping does
 * not help. These characters go in their full width, which nothing reads as more than a character.
 */
const untouched = (text: string) =>
  text.replace(/[&#%+]/g, (plain) => String.fromCharCode(plain.charCodeAt(0) + 0xfee0));

/**
 * Opens the phone's message composer with the text, directly followed by a
 * short link to the address, unless the user has left meanwhile.
 */
export async function composeSms(text: string, address: string): Promise<void> {
  const isHere = watchFront();
  const answer = await shorten(address).catch(() => undefined);
  if (answer === undefined || !isHere()) return;
  if (!answer?.url) {
    MessageTips.showTips(NETWORK_FAILURE);
    return;
  }
  const link = `sms:${Platform.OS === 'ios' ? '&' : '?'}body=${untouched(text)}${answer.url}`;
  // Android does not know each composer, and an iPad fails with words for developers.
  const isKnown = await Linking.canOpenURL(link).catch(() => false);
  if (!isKnown) MessageTips.showTips('您的设备不支持该功能');
  await Linking.openURL(link).catch((failure) => {
    if (isKnown) MessageTips.showTips(`编辑短信出错：${failureOf(failure).message}`);
  });
}
