import { getSpShareEnv } from '../../services/certificateConfig';
import { viewStyle } from '../../look/viewStyle';
import { appConfig } from '../../config/appConfig';
import { globalValueConfig, type ShopInfo } from '../../services/globalValueConfig';
import { settings } from '../../config/settings';
import { AppletH5TypeEnum, SharePlatform } from '../../services/enums';
import { share } from '../../services/nativeAPI/share';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import type { VideoInterviewRecord } from './api';

const STAFF_PAGE = 'pages/joinRoom/joinRoom';
const GUEST_PAGE = 'pages/login/visitorLogin/visitorLogin';
const { hosts, webOrigin } = settings;
const CARD_PICTURE = `${hosts.objectStore}/quelocloud/img/share-img.png`;

/** The mini program reads the values as they are. */
const queryOf = ({ roomId, shopName }: VideoInterviewRecord, shop: ShopInfo) =>
  [
    ['roomId', roomId],
    ['employeeId', globalValueConfig.userInfo?.id],
    ['shopName', shopName || shop.name],
    ['shopId', shop.id],
    ['companyId', shop.companyId],
  ]
    .map(([key, value]) => `${key}=${value ?? ''}`)
    .join('&');

/** Hosts of other makers know no mini programs: they get a page that leads there. */
const opensMiniPrograms = ({ packageName }: ShopInfo) =>
  appTool.isZ00001OrHVRPackage(packageName).catch(() => false);

/** The host tells how it ends. */
const ignore = () => {};

export async function enterRoom(room: VideoInterviewRecord, shop: ShopInfo): Promise<void> {
  const query = queryOf(room, shop);
  if (await opensMiniPrograms(shop)) {
    share
      .openWXMiniProgram(appConfig.interviewUserName, `${STAFF_PAGE}?${query}`, getSpShareEnv())
      .catch(ignore);
    return;
  }
  pageTool
    .shareAppletH5(AppletH5TypeEnum.INTERVIEW, query, STAFF_PAGE, {
      platform: SharePlatform.WEIXIN,
      title: '点击创建视频面试',
      content: '点击这条链接创建视频面试吧',
      image: shop.appLogo ? shop.appLogo + viewStyle.imageSuffix.fit100 : undefined,
    })
    .catch(ignore);
}

export async function inviteToRoom(room: VideoInterviewRecord, shop: ShopInfo): Promise<void> {
  const query = queryOf(room, shop);
  const title = shop.name ? `${shop.name}邀请您加入视频面试` : '视频面试';
  const call: Promise<unknown> = (await opensMiniPrograms(shop))
    ? share.shareSP(
        title,
        webOrigin,
        '',
        CARD_PICTURE,
        appConfig.interviewUserName,
        `${GUEST_PAGE}?${query}`,
        getSpShareEnv(),
      )
    : pageTool.shareAppletH5(AppletH5TypeEnum.INTERVIEW, query, `/${GUEST_PAGE}`, {
        platform: SharePlatform.WEIXIN,
        title,
        content: '',
        image: CARD_PICTURE,
      });
  call.catch(ignore);
}
