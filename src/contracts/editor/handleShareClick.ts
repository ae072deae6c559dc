import { viewStyle } from '../../kit/theme/viewStyle';
import { SharePlatform, ShareType } from '../../services/enums';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { appTool } from '../../services/publicTool/appTool';
import { DEFAULT_LOGO } from '../../services/sharePopup/performShare';
import { ComponentTool } from '../../services/sharePopup/showSharePopup';

interface SharedContract {
  title: string;
  message: string;
  url: string;
}

/** Offers a contract's link to WeChat and by SMS, in the shop's name. */
export async function handleShareClick({ title, message, url }: SharedContract): Promise<void> {
  const shop = await appTool
    .getShopInfo()
    .catch((failure) => MessageTips.showTips(failureText(failure)));
  if (!shop) return;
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
