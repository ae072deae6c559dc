import { viewStyle } from '../../look/viewStyle';
import { SharePlatform, ShareType } from '../../services/enums';
import { DEFAULT_LOGO } from './performShare';
import { ComponentTool } from './ComponentTool';

interface OfferedPage {
  title: string;
  content: string;
  image?: string;
  url: string;
  /** What stands before the address in an SMS. */
  sms: string;
  /** Offers it to the user's WeChat friends at large as well. */
  hasMoments?: boolean;
}

/** Has the user send a page by WeChat or SMS. */
export function offerPage({ sms, hasMoments, ...page }: OfferedPage): void {
  const card = { ...page, image: page.image || DEFAULT_LOGO, shareType: ShareType.WEB };
  const { weixin, weixin_circle: moments, msm } = viewStyle.shareIcon;
  ComponentTool.showSharePopup([
    {
      name: '分享微信',
      icon: weixin,
      shareContentData: { ...card, platform: SharePlatform.WEIXIN },
    },
    ...(hasMoments
      ? [
          {
            name: '分享朋友圈',
            icon: moments,
            shareContentData: { ...card, platform: SharePlatform.WEIXIN_CIRCLE },
          },
        ]
      : []),
    {
      name: '短信',
      icon: msm,
      shareContentData: { platform: SharePlatform.MSM, content: sms + page.url },
    },
  ]);
}
