import { viewStyle } from '../../look/viewStyle';
import { SharePlatform, ShareType } from '../../services/enums';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import type { Navigation } from '../../services/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { DEFAULT_LOGO } from '../../kit/share-popup/performShare';
import { ComponentTool } from '../../kit/share-popup/showSharePopup';

export interface SharedContract {
  title: string;
  message: string;
  url: string;
  /** Of the screen that shares: what comes after it was left is offered to nobody. */
  navigation: Pick<Navigation, 'isFocused'>;
}

/** Offers a contract's link to WeChat and by SMS, in the shop's name. */
export async function handleShareClick(shared: SharedContract): Promise<void> {
  const { title, message, url, navigation } = shared;
  const shop = await appTool
    .getShopInfo()
    .catch((failure) => MessageTips.showTips(failureText(failure)));
  if (!shop || !navigation.isFocused()) return;
  const { shareIcon } = viewStyle;
  ComponentTool.showSharePopup([
    {
      icon: shareIcon.weixin,
      name: '分享微信',
      shareContentData: {
        platform: SharePlatform.WEIXIN,
        shareType: ShareType.WEB,
        title,
        content: message,
        image: shop.appLogo || DEFAULT_LOGO,
        url,
      },
    },
    {
      icon: shareIcon.msm,
      name: '短信',
      shareContentData: { platform: SharePlatform.MSM, content: `${message}: ${url}` },
    },
  ]);
}
