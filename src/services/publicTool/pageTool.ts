import { Platform } from 'react-native';
import { bridgePageAddress } from '../bridgePage';
import { callHost, tellHost } from '../hostCall';
import { ChoosePickerType, WebViewActionEnum, type SharePlatform } from '../enums';
import { MessageTips } from '../MessageTips';
import { nativeAPI } from '../nativeAPI';
import { replaceScreen, stepBack, type Navigation } from '../navigation';
import { cutRegions, loadRegions, regionChain, regionColumns, type Region } from '../regions';
import type { ParamsArgument, RouteName } from '../routeGroup';
import { validator } from '../validator';
import { checkAppVersion, type VersionGate } from '../versionGate';
import type { PickerData, PickerValue } from '../../kit/pickers/wheel/pickerData';
import { showPicker } from '../../kit/pickers/wheel/showPicker';

type CanNavigate = Pick<Navigation, 'navigate'>;

const PDF_GATE: VersionGate = ['2.1.6', '4.1.6'];
const SERVICE_DIALOG_VERSION = '1.0.6';

/** The tabs of `Home` are no screens of the stack, and are reached through it. */
const HOME_TABS = ['workSpace', 'cluemanage', 'AuntManage', 'CleaningHome'];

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

function opening(routeName: string, open: () => void) {
  nativeAPI.record.log(`打开页面-${routeName}`);
  open();
  nativeAPI.umeng.onEventWithMap(routeName, {});
}

/** Whether the host's own page can show these files. */
function hostShowsPdf(url: string | string[], buttons?: PdfButton[]): boolean {
  if (Platform.OS !== 'android') return false;
  const isSimple = !buttons?.length && !(Array.isArray(url) && url.length > 1);
  return isSimple || checkAppVersion(PDF_GATE) >= 0;
}

const asList = <T>(value: T | T[]): T[] => (Array.isArray(value) ? value : [value]);

async function hostHasServiceDialog(): Promise<boolean> {
  if (Platform.OS !== 'android') return false;
  try {
    const version = await callHost<string>('extra', 'getVersion');
    return validator.versionCompare(version, SERVICE_DIALOG_VERSION) >= 0;
  } catch {
    return false;
  }
}

/** Opening screens, web pages, the host's pages and pickers. */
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
    nativeAPI.native_action.openNative(
      'PdfPreview',
      {
        url,
        title: shownTitle,
        // Spelled as the host reads it.
        bottonConfigValue: buttons?.length ? JSON.stringify(buttons) : undefined,
      },
      (error) => console.log('预览PDF', error ? '失败' : '完成'),
    );
  },

  /** The one way to open a screen: brings an instance on the stack back, with the new parameters. */
  navigate<N extends RouteName>(
    navigation: CanNavigate,
    routeName: N,
    ...[params]: ParamsArgument<N>
  ): void {
    pageTool.navigateByName(navigation, routeName, params);
  },

  /** The same for a name that comes from data, such as a message's or a tile's. */
  navigateByName(navigation: CanNavigate, routeName: string, params?: object): void {
    const [route, given] = HOME_TABS.includes(routeName)
      ? ['Home', { screen: routeName, params }]
      : [routeName, params];
    opening(routeName, () => navigation.navigate(route, given, { pop: true }));
  },

  /** Stacks a new instance each time, but not for a second tap on the way to it. */
  push<N extends RouteName>(
    navigation: CanNavigate & Pick<Navigation, 'push' | 'isFocused'>,
    routeName: N,
    ...[params]: ParamsArgument<N>
  ): void {
    if (navigation.isFocused()) opening(routeName, () => navigation.push?.(routeName, params));
  },

  /** Puts another screen in place of the one on top, so that the way back skips that one. */
  replace<N extends RouteName>(
    navigation: Pick<Navigation, 'dispatch'>,
    routeName: N,
    ...params: ParamsArgument<N>
  ): void {
    opening(routeName, () => replaceScreen(navigation, routeName, ...params));
  },

  openDataChoosePicker(
    selectedValue: PickerValue[] | undefined,
    pickerData: PickerData | undefined,
    titleWord?: string,
  ): Promise<PickerValue[]> {
    return new Promise((resolve, reject) => {
      if (!pickerData?.length) {
        reject();
        return;
      }
      const title = titleWord ? `${titleWord}选择` : '';
      const choose = (value: PickerValue | PickerValue[]) => resolve(asList(value));
      if (Platform.OS === 'android') {
        nativeAPI.component.showChoosePicker(
          ChoosePickerType.LIST_DATA,
          { title, selectedValue: selectedValue ?? [], pickerData },
          [],
          choose,
        );
      } else {
        showPicker({
          pickerTitleText: title,
          pickerData,
          selectedValue,
          onPickerConfirm: choose,
        });
      }
    });
  },

  /** The customer service: the host's own dialog where it has one, else the module's page. */
  async openServerPage(navigation: CanNavigate): Promise<unknown> {
    if (await hostHasServiceDialog()) {
      try {
        return await callHost('extra', 'openUri', { key: 'NTServerDialog', value: {} });
      } catch {
        // The module's own page stands in.
      }
    }
    pageTool.navigate(navigation, 'publicServer');
    return new Promise(() => {});
  },

  goBack: stepBack,

  /** Shares a mini-program page as the hosted page that leads to it. */
  shareAppletH5(type: number, param: string, pageUrl: string, shareParam: ShareParam) {
    return nativeAPI.share.shareWebpage(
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

  /** Chooses a place by province, city and district; rejects with a text when the regions are missing. */
  async selectNativePlace(
    names: string[] | undefined,
    withCity = true,
    withDistrict = true,
    title = '籍贯选择',
  ): Promise<{ area: string[]; selectDataSource: Region[] }> {
    const regions = await loadRegions();
    const level = !withCity ? 1 : withDistrict ? 3 : 2;
    return new Promise((resolve) => {
      nativeAPI.component.showChoosePicker(
        ChoosePickerType.LIST_DATA,
        { title, selectedValue: names ?? [], pickerData: regionColumns(regions, level) },
        [],
        (value: string | string[]) => {
          const area = asList(value);
          resolve({ area, selectDataSource: regionChain(cutRegions(regions, level), area) });
        },
      );
    });
  },

  openNativeH5Page(name: string, url: string): void {
    tellHost('util', 'openLink', { remoteUrl: url, remoteName: name, openExitBtn: true });
  },
};
