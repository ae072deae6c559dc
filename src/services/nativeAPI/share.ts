/*
 * Shares pages, pictures, texts and mini-program cards through the host, and opens mini programs
 * there. Each method first refuses input the host could not use, then builds the host's argument
 * and hands the pending call to `toastOutcome`, which tells the user how it ended. The
 * mini-program methods also ask whether the host has the operation, and refuse where it does not.
 */
import { viewStyle } from '../../look/viewStyle';
import { SharePlatform, type MiniProgramType } from '../enums';
import { callHost, hostOperation, NOT_OFFERED } from '../host/hostCall';
import type { ShareTarget } from '../host/hostModules';
import { MessageTips } from '../feedback/MessageTips';
import { refuse, toastOutcome } from './outcome';
import { isEmpty } from '../values/checks';

type OptionalText = string | null | undefined;

/** Without a platform the host offers its own list of targets. */
const target = (platform: SharePlatform): ShareTarget =>
  platform === SharePlatform.NONE
    ? { needNativeUI: true, platform: '' }
    : { needNativeUI: false, platform };

const toastShare = <T>(call: Promise<T>): Promise<T> => toastOutcome(call, '分享成功', '分享失败');

/**
 * Uses `||`, so an empty text gets the default just as null does.
 */
const card = (title: OptionalText, url: OptionalText, image: OptionalText) => ({
  title: title || '标题',
  url: url || '',
  image: image || viewStyle.defaultHeader.defaultShop,
});

/** A mini program needs its account and a page; the first one missing is told. */
function missingOf(userName: OptionalText, path: OptionalText): string | undefined {
  if (isEmpty(userName)) return '小程序id不能为空';
  return isEmpty(path) ? '打开路径不能为空' : undefined;
}

/** A host may know no mini programs. */
const unsupported = () => refuse(NOT_OFFERED);

export const share = {
  shareWebpage(
    platform: SharePlatform,
    title: OptionalText,
    content: OptionalText,
    image: OptionalText,
    url: OptionalText,
  ): Promise<any> {
    const isNamed = platform !== SharePlatform.NONE;
    const endLoading = isNamed ? MessageTips.showLoading('分享中...', 1000) : undefined;
    if (isEmpty(url)) {
      // The indicator is up already, and a refusal does not reach the `finally` below that would
      // end it.
      endLoading?.();
      return refuse('分享链接不能为空');
    }
    const argument = { ...card(title, url, image), content: content || '', ...target(platform) };
    // Ending it inside the call takes the indicator away before the outcome's toast; for `NONE`,
    // `endLoading` is undefined and `finally` passes the result through.
    return toastShare(callHost('extra', 'share', argument).finally(endLoading));
  },

  /** Shares a mini-program card to a WeChat chat; `url` opens where mini programs cannot. */
  shareSP(
    title: OptionalText,
    url: OptionalText,
    content: OptionalText,
    image: OptionalText,
    userName: OptionalText,
    path: OptionalText,
    miniProgramType: MiniProgramType,
  ): Promise<any> {
    const missing = missingOf(userName, path);
    if (missing) return refuse(missing);
    // Asked after the input check, so a missing value is told even where the host has no such
    // operation.
    if (!hostOperation('extra', 'shareSP')) return unsupported();
    return toastShare(
      callHost('extra', 'shareSP', {
        ...card(title, url, image),
        content: content || '暂无内容',
        userName: userName!,
        spPath: path!,
        miniProgramType,
      }),
    );
  },

  openWXMiniProgram(
    userName: OptionalText,
    path: OptionalText,
    miniProgramType: MiniProgramType,
  ): Promise<any> {
    const missing = missingOf(userName, path);
    if (missing) return refuse(missing);
    if (!hostOperation('extra', 'openWXMiniProgram')) return unsupported();
    const call = callHost('extra', 'openWXMiniProgram', {
      userName: userName!,
      path: path!,
      miniProgramType,
    });
    // `打开失败` stands in only for a reason without Chinese text; one such as `未安装微信` is shown
    // itself.
    return toastOutcome(call, '', '打开失败');
  },

  async shareImage(imagePath: OptionalText, platform: SharePlatform): Promise<void> {
    const filePath = (imagePath ?? '').replace('file://', '');
    if (isEmpty(filePath)) return refuse('分享图片链接不能为空');
    await toastShare(callHost('extra', 'shareImage', { filePath, ...target(platform) }));
  },

  async shareText(text: OptionalText, platform: SharePlatform): Promise<void> {
    if (isEmpty(text)) return refuse('分享文本不能为空');
    await toastShare(callHost('extra', 'shareText', { text: text!, ...target(platform) }));
  },
};
