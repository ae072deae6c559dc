import { Keyboard, Platform } from 'react-native';
import { spendTap } from '../../look/secondTap';
import { bridgePageAddress } from './bridgePage';
import { callHost, tellHost } from '../host/hostCall';
import { hostHasPage } from '../nativeAPI/hostPages';
import { hostVersions } from '../nativeAPI/hostVersions';
import { WebViewActionEnum, type SharePlatform } from '../enums';
import { isAnother } from '../navigation/isAnother';
import { MessageTips } from '../feedback/MessageTips';
import { native_action } from '../nativeAPI/native_action';
import { record } from '../nativeAPI/record';
import { share } from '../nativeAPI/share';
import { umeng } from '../nativeAPI/umeng';
import { stepBack, type Navigation } from '../navigation/navigation';
import { lackOf, otherStack } from '../navigation/otherStack';
import { outside, ownRoutes } from '../navigation/outside';
import type { ParamsArgument, RouteName } from '../navigation/routeGroup';
import { tellFailure } from '../feedback/tellFailure';
import { compareVersions } from '../nativeAPI/versionGate';

type CanNavigate = Pick<Navigation, 'navigate'>;

/** The tabs of `Home` are no screens of the stack, and are reached through it. */
export const HOME_TABS = ['workSpace', 'cluemanage', 'AuntManage', 'CleaningHome'];

/** A button under a previewed file that shares it. */
export interface PdfButton {
  name: string;
  platform: SharePlatform;
  title?: string;
  content?: string;
  image?: string;
  url?: string;
}

export interface ShareParam {
  platform: SharePlatform;
  title?: string;
  content?: string;
  image?: string;
}

/** Opens a screen and tells the host of it. */
export function openAndReport(routeName: string, open: () => void): void {
  record.log(`打开页面-${routeName}`);
  // An iPhone gives the focus back at the return to whatever has it when the next screen is drawn.
  Keyboard.dismiss();
  open();
  umeng.onEventWithMap(routeName, {});
}

/** Tells the user where a stack of another module lacks a screen. */
function hasScreen(navigation: object, routeName: string): boolean {
  const lack = lackOf(navigation, routeName);
  if (lack) tellFailure(lack);
  return !lack;
}

/** Whether the host's own page can show these files. */
function hostShowsPdf(url: string | string[], buttons?: PdfButton[]): boolean {
  const isSimple = !buttons?.length && !(Array.isArray(url) && url.length > 1);
  return hostHasPage(isSimple ? undefined : hostVersions.PdfPreview.severalOrButtons);
}

async function hostHasServiceDialog(): Promise<boolean> {
  if (Platform.OS !== 'android') return false;
  try {
    const version = await callHost('extra', 'getVersion', {});
    return compareVersions(version, hostVersions.ServerDialog) >= 0;
  } catch {
    return false;
  }
}

/** Opening screens, web pages and the host's pages. */
export const pageTool = {
  pdfPreview(
    navigation: CanNavigate,
    url: string | string[],
    title?: string,
    buttons?: PdfButton[],
  ): void {
    if (!url?.length) {
      MessageTips.showTips('预览地址不能为空');
      return;
    }
    const shownTitle = title || '预览页面';
    if (!hostShowsPdf(url, buttons)) {
      pageTool.navigate(navigation, 'PdfView', { title: shownTitle, url, pdvBtnConfg: buttons });
      return;
    }
    const page = {
      url,
      title: shownTitle,
      bottonConfigValue: buttons?.length ? JSON.stringify(buttons) : undefined,
    };
    native_action.openPage('PdfPreview', page).catch(tellFailure);
  },

  /**
   * The one way to open a screen. An instance on the user's way is brought back: without
   * parameters as it is, and for the same record with the new ones laid over its own. For
   * another record (see `screen`) the screen in front starts anew, and one further down stays.
   */
  navigate<N extends RouteName>(
    navigation: CanNavigate,
    routeName: N,
    ...[params]: ParamsArgument<N>
  ): void {
    pageTool.navigateByName(navigation, routeName, params);
  },

  /** The same for a name that comes from data, such as a message's or a tile's. */
  navigateByName(navigation: CanNavigate, routeName: string, params?: object): void {
    if (!hasScreen(navigation, routeName)) return;
    if (otherStack(navigation)) {
      const back = { pop: true, merge: !params };
      openAndReport(routeName, () => navigation.navigate(routeName, params, back));
      return;
    }
    const [route, given] = HOME_TABS.includes(routeName)
      ? ['Home', { screen: routeName, params }]
      : [routeName, params];
    const below = ownRoutes().findLast(({ name }) => name === route);
    const merge = !!below && (!given || !isAnother(route, below.params, given));
    // There is one home screen, and whoever has something unsaved above it is asked first.
    const handle = route === 'Home' ? outside : navigation;
    openAndReport(routeName, () => handle.navigate(route, given, { pop: merge, merge }));
  },

  /** Stacks a new instance each time, but not for a second tap on the way to it. */
  push<N extends RouteName>(
    navigation: CanNavigate & Pick<Navigation, 'push' | 'isFocused'>,
    routeName: N,
    ...[params]: ParamsArgument<N>
  ): void {
    if (navigation.isFocused() && hasScreen(navigation, routeName))
      openAndReport(routeName, () => navigation.push?.(routeName, params));
  },

  /** The customer service: the host's own dialog where it has one, else the module's page. */
  async openServerPage(navigation: CanNavigate): Promise<unknown> {
    if (await hostHasServiceDialog()) {
      try {
        return await native_action.openPage('ServerDialog', {});
      } catch {
        // The module's own page stands in.
      }
    }
    pageTool.navigate(navigation, 'publicServer');
    return undefined;
  },

  goBack: stepBack,

  /** Shares a mini-program page as the hosted page that leads to it. */
  shareAppletH5(type: number, param: string, pageUrl: string, shareParam: ShareParam) {
    return share.shareWebpage(
      shareParam.platform,
      shareParam.title,
      shareParam.content,
      shareParam.image,
      bridgePageAddress(type, param, pageUrl),
    );
  },

  openH5Page(
    navigation: CanNavigate,
    url: string,
    title?: string,
    onMessageHandle?: (navigation: Navigation, message: string) => void,
    type: string = WebViewActionEnum.PREVIEW,
  ): void {
    pageTool.navigate(navigation, 'Webview', { url, title, type, onMessageHandle } as never);
  },

  /** A page of the host's own. Two quick taps open one. */
  openNativeH5Page(
    name: string,
    url: string,
    headerParam?: { key: string; value: string }[],
  ): void {
    spendTap();
    tellHost('util', 'openLink', {
      remoteUrl: url,
      remoteName: name,
      headerParam,
      openExitBtn: true,
    });
  },
};
