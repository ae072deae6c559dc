import { customCertificateConfig } from '../../services/certificateConfig';
import { openRouterUri } from '../../services/publicTool/openRouterUri';
import { viewStyle } from '../../look/viewStyle';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { myToken } from '../../services/login/session';
import { hostOperation } from '../../services/host/hostCall';
import { hostOpensPages } from '../../services/nativeAPI/hostPages';
import { clearLoginInfo } from '../../services/login/loginStorage';
import { MessageTips } from '../../services/feedback/MessageTips';
import { native_action } from '../../services/nativeAPI/native_action';
import { umeng } from '../../services/nativeAPI/umeng';
import { navigateReset, type Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { tellFailure } from '../../services/feedback/tellFailure';

function askToLogOut(navigation: Navigation) {
  MessageTips.showNormalAlertTips({
    title: '提示',
    desc: '确定要退出登录吗？',
    buttons: [
      { text: '取消' },
      {
        text: '退出',
        btnStyle: { backgroundColor: viewStyle.font.color.main },
        textStyle: { color: viewStyle.font.color.white },
        clickCallback() {
          clearLoginInfo();
          navigateReset(navigation, 'Login');
        },
      },
    ],
  });
}

function openOwnRoute(navigation: Navigation, name: string) {
  const replacement = name === 'Certificate' ? customCertificateConfig() : undefined;
  openRouterUri(navigation, replacement?.route ?? name, replacement?.param ?? {});
}

function openHostedPage(navigation: Navigation, path: string) {
  const key = path.slice('h5://'.length);
  const address = globalValueConfig.h5Route[key] ?? '';
  if (key === 'OfficialAccounts') pageTool.navigate(navigation, 'article', {});
  else if (key === 'physicalExamination') pageTool.navigate(navigation, 'physicalExamination');
  else if (hostOpensPages() || !address) {
    native_action.openH5(address, '', { initialRoute: path, token: myToken() }).catch(tellFailure);
  } else if (key === 'helpCenter') pageTool.navigate(navigation, 'helpCenter');
  else pageTool.openH5Page(navigation, address);
}

/** Opens what a tile's path names: a screen, a hosted page or one of the built-in actions. */
export function openTile(
  navigation: Navigation,
  path: string | null | undefined,
  showExclusiveServer: () => void,
): void {
  if (!path) return;
  if (path.startsWith('rn://ExclusiveServer')) {
    umeng.onEventWithMap('ExclusiveServer', {});
    showExclusiveServer();
  } else if (path === 'rn://AppLogOut') askToLogOut(navigation);
  else if (path === 'rn://AppHotUpdate') hostOperation('util', 'appUpdate')?.();
  else if (path.startsWith('rn://')) openOwnRoute(navigation, path.slice('rn://'.length));
  else if (path.startsWith('h5://')) openHostedPage(navigation, path);
  else pageTool.navigateByName(navigation, path);
}
