import { Linking, Platform } from 'react-native';
import { copy } from '../copy';
import { settings } from '../../config/settings';
import { SharePlatform, ShareType } from '../../services/enums';
import { getSpShareEnv } from '../../services/certificateConfig';
import { MessageTips } from '../../services/feedback/MessageTips';
import { told } from '../../services/feedback/tellFailure';
import { file } from '../../services/nativeAPI/file';
import { share } from '../../services/nativeAPI/share';
import { watchFront } from '../../services/navigation/navigationRef';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import type { ShareContentData, ShareItem } from '../../services/sharing/ShareItem';

export const DEFAULT_LOGO = `${settings.hosts.objectStore}/queloresource/appimage/default_app_logo.png`;
const SMS_DELAY = 1000;

/** The facade has told the user already. */
const ignore = () => {};

/** An iPhone knows its messages by another name. */
const openMessages = () => Linking.openURL(Platform.OS === 'ios' ? 'sms:' : 'smsto:').catch(ignore);

/** Shares one target of the module's own sheet. */
export function performShare({ name, shareContentData: data }: Omit<ShareItem, 'icon'>): void {
  if (data.customClick) {
    data.customClick();
    return;
  }
  const isHere = watchFront();
  switch (data.platform) {
    case SharePlatform.MSM:
      copy(data.content, `${name}内容已经复制到剪贴板`);
      setTimeout(() => isHere() && openMessages(), SMS_DELAY);
      break;
    case SharePlatform.SAVE:
      file.saveNetImageToAlbum(data.image || '', 'jpg').catch(ignore);
      break;
    case SharePlatform.HTML:
      copy(data.url, `${data.name ?? ''}已复制，输入框长按粘贴`);
      break;
    default:
      shareContent(data);
  }
}

function shareContent(data: ShareContentData) {
  switch (data.shareType) {
    case ShareType.IMAGE:
      share.shareImage(data.image, data.platform).catch(ignore);
      break;
    case ShareType.TEXT:
      share.shareText(data.content, SharePlatform.WEIXIN).catch(ignore);
      break;
    case ShareType.WEB:
      share
        .shareWebpage(data.platform, data.title, data.content, data.image || DEFAULT_LOGO, data.url)
        .then(() => MessageTips.showTips('分享成功'), ignore);
      break;
    case ShareType.SP:
      void shareMiniProgram(data);
      break;
  }
}

/** As a card where the shop's app may send one, else as the hosted page that leads to it. */
async function shareMiniProgram(data: ShareContentData) {
  const isHere = watchFront();
  const shop = await appTool
    .getShopInfo()
    .catch((failure) => void told(failure, '查询店铺详情失败,请稍后重试'));
  if (!shop) return;
  const canSendCards = await appTool.isZ00001OrHVRPackage(shop.packageName).catch(() => false);
  if (!isHere()) return;
  const bridge = data.spSkipParam;
  if (canSendCards) {
    share
      .shareSP(
        data.title,
        data.url,
        data.content,
        data.image || DEFAULT_LOGO,
        data.userName,
        data.path,
        getSpShareEnv(),
      )
      .catch(ignore);
  } else if (bridge && 'shareParam' in bridge) {
    const { type, param, pageUrl, shareParam } = bridge;
    pageTool.shareAppletH5(type, param, pageUrl, shareParam).catch(ignore);
  }
}
