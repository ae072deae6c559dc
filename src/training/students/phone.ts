import { Linking } from 'react-native';
import { MessageTips } from '../../services/MessageTips';

/** Without a number nothing is dialled. */
export function dial(phone?: string | null): void {
  if (phone) Linking.openURL(`tel:${phone}`).catch(() => MessageTips.showTips('无法拨号'));
}
