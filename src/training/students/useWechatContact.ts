import Clipboard from '@react-native-clipboard/clipboard';
import { Linking } from 'react-native';
import { useLater } from '../../kit/useLater';
import { MessageTips } from '../../services/MessageTips';

/** Until the toast has been read. */
const READING = 1000;

/** Copies a student's number and opens WeChat, where the user can add it. */
export function useWechatContact(copied: string, missingApp?: string) {
  const later = useLater();
  return (phone?: string | null) => {
    if (!phone) return MessageTips.showTips('暂无微信号');
    MessageTips.showTips(copied);
    Clipboard.setString(phone);
    later(async () => {
      const isInstalled = await Linking.canOpenURL('weixin://').catch(() => false);
      if (isInstalled) Linking.openURL('weixin://').catch(() => {});
      else MessageTips.showTips(missingApp);
    }, READING);
  };
}
