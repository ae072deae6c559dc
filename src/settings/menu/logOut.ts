import { Platform, StyleSheet } from 'react-native';
import { tellHost } from '../../services/hostCall';
import { clearLoginInfo } from '../../services/loginStorage';
import { MessageTips } from '../../services/MessageTips';
import { navigateReset, type Navigation } from '../../services/navigation';

const title = '提示';
const question = '确定要退出登录吗？';

function leave(navigation: Navigation) {
  clearLoginInfo();
  if (Platform.OS === 'android') {
    // The host ends its own login, and with it the module.
    tellHost('extra', 'logout', { message: question, title, buttonLabels: ['取消', '退出'] });
  } else {
    navigateReset(navigation, 'Login');
  }
}

/** Ends the login, once the user has confirmed it. */
export const logOut = (navigation: Navigation) =>
  MessageTips.showNormalAlertTips({
    title,
    titleStyle: styles.title,
    desc: question,
    buttons: [{ text: '取消' }, { text: '退出', clickCallback: () => leave(navigation) }],
  });

const styles = StyleSheet.create({ title: { textAlign: 'left' } });
