import { resized, SIZE_240 } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { appConfig } from '../../config/appConfig';
import type { ShopInfo } from '../../services/login/loginRecord';
import { me } from '../../services/login/session';
import { settings } from '../../config/settings';
import { AppletH5TypeEnum, SharePlatform, ShareType } from '../../services/enums';
import type { ShareContentData, ShareItem } from '../../services/sharing/ShareItem';
import { joined } from '../../services/values/joined';
import { bridgeQuery, siteAddress } from './siteAddress';
import type { SiteCodes } from './useSiteCodes';

const pictures = `${settings.hosts.image}/queloresource/appimage`;

/** Page of the mini program with what it is told: none before that is known, which no share takes. */
export const miniProgramPath = (mappingId: string): string =>
  mappingId && `${appConfig.micrositeMiniProgramPage}?id=${mappingId}`;

function item(
  name: string,
  picture: string,
  desc: string | undefined,
  shareContentData: ShareContentData,
): ShareItem {
  return {
    icon: `${pictures}/${picture}.png`,
    name,
    desc,
    descBgColor: viewStyle.font.color.main,
    shareContentData,
  };
}

/** What the site can be shared as. The share sheet changes the items: each opening takes new ones. */
export function shareItems(shop: ShopInfo, codes: SiteCodes, content: string): ShareItem[] {
  const { WEIXIN, WEIXIN_CIRCLE, SAVE, HTML, MSM } = SharePlatform;
  const title = me().shopName || '家政微网站';
  const image = shop.logoUrl ? resized(shop.logoUrl, SIZE_240) : `${pictures}/default_app_logo.png`;
  const url = siteAddress(false);
  const card = { title, image, url };
  const { mappingId, siteCode, miniProgramCode, miniProgramLink, askAgain } = codes;
  /** The flag tells the host's sheet which of its platform was chosen. */
  const waitFor = (part: string, flag: number) => !part && { flag, customClick: askAgain };
  return [
    item('分享网站\n到微信', 'weixin', '网站', {
      platform: WEIXIN,
      shareType: ShareType.WEB,
      ...card,
      content,
    }),
    item('分享网站到\n朋友圈', 'pengyouquan', '网站', {
      platform: WEIXIN_CIRCLE,
      shareType: ShareType.WEB,
      ...card,
    }),
    item('保存网站\n二维码', 'qrcode_blue', '网站', {
      platform: SAVE,
      image: siteCode,
      ...waitFor(siteCode, 1),
    }),
    item('复制网站\n链接', 'copy_link', '网站', {
      platform: HTML,
      name: '微网站链接',
      content,
      url,
    }),
    item('分享小程序\n到微信', 'weixin', '小程序', {
      platform: WEIXIN,
      shareType: ShareType.SP,
      ...card,
      content,
      userName: appConfig.micrositeUserName,
      path: miniProgramPath(mappingId),
      ...waitFor(mappingId, 2),
      spSkipParam: {
        type: AppletH5TypeEnum.MICROSITE,
        param: bridgeQuery(shop),
        pageUrl: 'pages/microsite/index',
        shareParam: { platform: WEIXIN, title, content, image },
      },
    }),
    item('保存小程序\n二维码', 'qrcode', '小程序', {
      platform: SAVE,
      image: miniProgramCode,
      ...waitFor(miniProgramCode, 3),
    }),
    item('复制小程序\n链接', 'copy_mini_program', '小程序', {
      platform: HTML,
      name: '小程序路径',
      url: miniProgramLink,
      ...waitFor(miniProgramLink, 4),
    }),
    item('短信', 'msm_icon', undefined, { platform: MSM, content: joined([content, url], ',') }),
  ];
}
