import { getSpShareEnv } from '../../services/certificateConfig';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { appConfig } from '../../config/appConfig';
import type { ShopInfo } from '../../services/login/loginRecord';
import { me } from '../../services/login/session';
import { settings } from '../../config/settings';
import { AppletH5TypeEnum, SharePlatform } from '../../services/enums';
import { share } from '../../services/nativeAPI/share';
import type { Navigation } from '../../services/navigation/navigation';
import { shareByHost } from '../../services/sharing/shareByHost';
import { pageTool } from '../../services/publicTool/pageTool';
import { pageQuery } from '../../services/sharing/pageAddress';
import type { VideoInterviewRecord } from './api';

const STAFF_PAGE = 'pages/joinRoom/joinRoom';
const GUEST_PAGE = 'pages/login/visitorLogin/visitorLogin';
const CARD_PICTURE = `${settings.hosts.objectStore}/quelocloud/img/share-img.png`;

const queryOf = ({ roomId, shopName }: VideoInterviewRecord, shop: ShopInfo) =>
  pageQuery({
    roomId,
    employeeId: me().id,
    shopName: shopName || shop.name,
    shopId: shop.id,
    companyId: shop.companyId,
  });

export const enterRoom = (navigation: Navigation, room: VideoInterviewRecord) =>
  shareByHost(navigation, {
    miniProgram: (shop) =>
      share.openWXMiniProgram(
        appConfig.interviewUserName,
        `${STAFF_PAGE}?${queryOf(room, shop)}`,
        getSpShareEnv(),
      ),
    page: (shop) =>
      pageTool.shareAppletH5(AppletH5TypeEnum.INTERVIEW, queryOf(room, shop), STAFF_PAGE, {
        platform: SharePlatform.WEIXIN,
        title: '点击创建视频面试',
        content: '点击这条链接创建视频面试吧',
        image: shop.appLogo ? resized(shop.appLogo, viewStyle.imageSuffix.fit100) : undefined,
      }),
  });

const invitation = ({ name }: ShopInfo) => (name ? `${name}邀请您加入视频面试` : '视频面试');

export const inviteToRoom = (navigation: Navigation, room: VideoInterviewRecord) =>
  shareByHost(navigation, {
    miniProgram: (shop) =>
      share.shareSP(
        invitation(shop),
        settings.interviewPage,
        '',
        CARD_PICTURE,
        appConfig.interviewUserName,
        `${GUEST_PAGE}?${queryOf(room, shop)}`,
        getSpShareEnv(),
      ),
    page: (shop) =>
      pageTool.shareAppletH5(AppletH5TypeEnum.INTERVIEW, queryOf(room, shop), `/${GUEST_PAGE}`, {
        platform: SharePlatform.WEIXIN,
        title: invitation(shop),
        content: '',
        image: CARD_PICTURE,
      }),
  });
