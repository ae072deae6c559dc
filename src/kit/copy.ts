import Clipboard from '@react-native-clipboard/clipboard';
import { MessageTips } from '../services/feedback/MessageTips';

/** Copies a text and says so in the words of `copied`. Without one nothing changes, and `missing` is said. */
export function copy(text: unknown, copied: string, missing?: string): void {
  if (text) Clipboard.setString(String(text));
  const words = text ? copied : missing;
  if (words) MessageTips.showTips(words);
}
