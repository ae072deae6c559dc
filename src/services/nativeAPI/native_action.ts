import { Platform } from 'react-native';
import { closeOnce } from '../../look/layer/instances';
import { callHost, hostOperation, tellHost } from '../host/hostCall';
import type { NativePages } from './hostPages';
import { MessageTips } from '../feedback/MessageTips';
import { closeModule } from '../navigation/navigation';
import { ofPage, refuse } from './outcome';
import { isEmpty } from '../values/checks';

/** Pages that the host draws, and the way out of the module. */
export const native_action = {
  /** Opens the host's own page `name`, and gives what it hands back when it closes: from some hosts nothing. */
  openPage<Name extends keyof NativePages>(
    name: Name,
    param: Parameters<NativePages[Name]>[0],
  ): Promise<ReturnType<NativePages[Name]> | null | undefined> {
    const answer = callHost('extra', 'openUri', { key: `NT${name}`, value: param });
    return ofPage(answer as Promise<ReturnType<NativePages[Name]>>);
  },

  /** Leaves the module. On Android `value` goes back to the host page that opened it. */
  closeRNPage(value?: string): void {
    const canReturn = Platform.OS === 'android' && hostOperation('micro', 'closeAndReturnParam');
    if (!canReturn || isEmpty(value)) closeModule();
    else closeOnce(() => tellHost('micro', 'closeAndReturnParam', { value }));
  },

  openH5(url: string, title: string, param?: object): Promise<unknown> {
    if (isEmpty(url)) return refuse('打开地址不能为空');
    if (!/^https?:/.test(url)) return refuse('打开地址不合法');
    return ofPage(callHost('extra', 'openUri', { key: url, title, value: { ...param } }));
  },

  /** The host's editor; the edited text is the answer's `data`. */
  richTextEdit(
    pageTitle: string,
    contentTitle: string,
    richText: string,
    limitTextSize: number,
    action: number[],
  ) {
    const value = { pageTitle, contentTitle, richText, limitTextSize, action };
    return native_action.openPage('RichTextEdit', value);
  },

  setupIconfont(url?: string): void {
    if (!url) MessageTips.showTips('未传入iconfont路径');
    else if (hostOperation('util', 'setupIconfont')) tellHost('util', 'setupIconfont', { url });
    else MessageTips.showTips('暂不支持设置iconfont');
  },
};
