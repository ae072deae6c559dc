import { Platform, StyleSheet } from 'react-native';
import { callHost } from '../../services/host/hostCall';
import { clearLoginInfo } from '../../services/login/loginStorage';
import { MessageTips } from '../../services/feedback/MessageTips';
import { ofPage } from '../../services/nativeAPI/outcome';
import { navigateReset, type Navigation } from '../../services/navigation/navigation';
import { refetchAll } from '../../services/request/changes';
import { tellFailure } from '../../services/feedback/tellFailure';

const title = '提示';
const question = '确定要退出登录吗？';

function leave(navigation: Navigation) {
  clearLoginInfo();
  if (Platform.OS === 'android') {
    // The host ends its own login, and with it the module.
    const asked = { message: question, title, buttonLabels: ['取消', '退出'] };
    ofPage(callHost('extra', 'logout', asked))
      .catch(tellFailure)
      // Who has called it off there goes on here: what the menu awaited waits for his login.
      .finally(refetchAll);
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
