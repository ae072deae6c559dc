import { message } from '../../services/eventChannel';
import { MessageTips } from '../../services/feedback/MessageTips';
import { forgetToken } from '../../services/login/loginStorage';
import { askForLogin, isSignedOut } from '../../services/navigation/loginAgain';
import { getRoutes } from '../../services/navigation/navigationRef';
import { navigationScreens } from '../screenList';

const TELLING_PAUSE = 1000;

const needsLogin = (route: { name: string }) =>
  route.name === 'Home' ||
  navigationScreens.some(({ name, isForAll }) => name === route.name && !isForAll);

/** Leads to the login once the back end refuses the token. Gives back the operation that ends it. */
export const leadToLogin = (): (() => void) =>
  message.subscribe('tokenInvalid', () => {
    if (isSignedOut() || !getRoutes().some(needsLogin)) return;
    askForLogin();
    forgetToken();
    // The request that found out may have been one of which nobody is told. Words that come
    // at once would go with the indicator of the login screen.
    setTimeout(() => MessageTips.showTips('登录已失效，请重新登录'), TELLING_PAUSE);
  });
