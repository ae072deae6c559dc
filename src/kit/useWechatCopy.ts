import Clipboard from '@react-native-clipboard/clipboard';
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { MessageTips } from '../services/MessageTips';
import { appTool } from '../services/publicTool/appTool';
import { useLater } from './useLater';

/** Until the toast has been read. */
const READING = 1000;

/** Copies what somebody is found by in WeChat, and opens it, unless the user goes elsewhere. */
export function useWechatCopy() {
  const navigation = useContext(NavigationContext);
  const later = useLater();
  return (text: string, copied: string) => {
    Clipboard.setString(text);
    MessageTips.showTips(copied);
    later(() => {
      if (navigation?.isFocused() ?? true) void appTool.openWechat();
    }, READING);
  };
}
