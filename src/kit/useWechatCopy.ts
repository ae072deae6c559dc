import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { appTool } from '../services/publicTool/appTool';
import { copy } from './copy';
import { useLater } from './time/useLater';

/** Until the toast has been read. */
const READING = 1000;

/** Copies what somebody is found by in WeChat, and opens it, unless the user goes elsewhere. */
export function useWechatCopy() {
  const navigation = useContext(NavigationContext);
  const later = useLater();
  return (text: string, copied: string) => {
    copy(text, copied);
    later(() => {
      if (navigation?.isFocused() ?? true) void appTool.openWechat();
    }, READING);
  };
}
