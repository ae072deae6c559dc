import { copy } from '../../kit/copy';
import { resized } from '../../look/pictures';
import { getAuntCallName } from '../../services/login/auntCallName';
import { composeSms } from '../../services/sharing/composeSms';
import { SharePlatform } from '../../services/enums';
import { share } from '../../services/nativeAPI/share';
import { avatarOf } from '../worker/avatarOf';
import type { AuntRecord } from '../worker/records';

export type CardTarget = 'WEIXIN' | 'WEIXIN_CIRCLE';
/** "SMS" and "LINK" are the share sheet's own keys, no members of `SharePlatform`. */
export type PageTarget = CardTarget | 'LINK' | 'SMS';

/** How the share sheet hands over a page. */
export type OnSharePage = (
  target: PageTarget,
  address: string,
  title: string,
  description: string,
  text: string,
) => void;

const platformOf = (target: CardTarget) =>
  target === 'WEIXIN' ? SharePlatform.WEIXIN : SharePlatform.WEIXIN_CIRCLE;

/** The facade has told the user already. */
const ignore = () => {};

/** Picture beside the title of a shared page about the worker. */
export const sharePicture = (aunt: Pick<AuntRecord, 'auntHeadPhoto' | 'identity'>): string =>
  resized(avatarOf(aunt));

export function copyResumeText(text: string): void {
  copy(text, `${getAuntCallName()}信息已复制,输入框长按粘贴`);
}

/**
 * Carries out what was chosen on the share sheet, once it is hidden:
 *
 *     onShare={(...page) => { hide(); shareResumePage(aunt, ...page); }}
 */
export function shareResumePage(
  aunt: Pick<AuntRecord, 'auntHeadPhoto' | 'identity'>,
  ...[target, address, title, description, text]: Parameters<OnSharePage>
): void {
  if (target === 'SMS') void composeSms(text, address);
  else if (target === 'LINK') copyResumeText(text + address);
  else {
    share
      .shareWebpage(platformOf(target), title, description, sharePicture(aunt), address)
      .catch(ignore);
  }
}

/** Shares the picture file of a résumé card. */
export const shareResumeCard = (target: CardTarget, file: string): Promise<void> =>
  share.shareImage(file, platformOf(target));
