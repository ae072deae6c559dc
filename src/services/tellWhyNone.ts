import { failureText } from './hostCall';
import { MessageTips } from './MessageTips';

export const GAVE_UP = '用户取消';

/** Tells why nothing came of a page of the host, such as its camera or contacts, unless the user gave up. */
export function tellWhyNone(error: unknown): void {
  const text = failureText(error);
  if (!text.includes(GAVE_UP)) MessageTips.showTips(text);
}
