import { getSpShareEnv } from '../../services/certificateConfig';
import { viewStyle } from '../../look/viewStyle';
import { appConfig } from '../../config/appConfig';
import { globalValueConfig, type ShopInfo } from '../../services/globalValueConfig';
import { settings } from '../../config/settings';
import { AppletH5TypeEnum, SharePlatform } from '../../services/enums';
import { MessageTips } from '../../services/MessageTips';
import { share } from '../../services/nativeAPI/share';
import type { Navigation } from '../../services/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';

interface Ways {
  /** In hosts that can open and share the mini program. */
  miniProgram: () => Promise<unknown>;
  /** In all others, which share a page that leads there. */
  page: (shop: ShopInfo) => Promise<unknown>;
}

/** Takes the way that the shop's app has. Who has left meanwhile is not taken to another app. */
export async function shareByHost(navigation: Navigation, ways: Ways): Promise<void> {
  let shop: ShopInfo;
  try {
    shop = await appTool.getShopInfo();
  } catch {
    MessageTips.showTips('查询店铺详情失败,请稍后重试');
    return;
  }
  const hasMiniProgram = await appTool.isZ00001OrHVRPackage(shop.packageName).catch(() => false);
  if (!navigation.isFocused()) return;
  // The host tells how it ends.
  await (hasMiniProgram ? ways.miniProgram() : ways.page(shop)).catch(() => {});
}

const CARD_SIZE = '?x-oss-process=image/resize,m_fill,h_300,w_375';

interface SharedCourse {
  title: string;
  /** What the page that leads to it says is offered. */
  offer?: string;
  content?: string;
  /** Of the card, cut to its size unless it is fixed. */
  picture?: string | null;
  fixedPicture?: string;
  /** Page of the training mini program, with the slash that the page which leads there wants or not. */
  page: string;
  param: string;
}

/** Sends a friend the card of a course, or the page that leads there. */
export function shareCourse(navigation: Navigation, course: SharedCourse): Promise<void> {
  const { title, offer = title, content = '', picture, fixedPicture, page, param } = course;
  const name = globalValueConfig.userInfo?.name ?? '';
  return shareByHost(navigation, {
    miniProgram: () =>
      share.shareSP(
        `${[...name][0] ?? ''}老师邀请您一起学习${title}`,
        settings.webOrigin,
        content,
        fixedPicture ?? (picture && picture + CARD_SIZE),
        appConfig.onlineTrainUserName,
        `/${page.replace(/^\//, '')}?${param}`,
        getSpShareEnv(),
      ),
    page: ({ appLogo }) =>
      pageTool.shareAppletH5(AppletH5TypeEnum.STUDENT, param, page, {
        platform: SharePlatform.WEIXIN,
        title: `${name}邀请您一起学习`,
        content: `${name}给您分享了${offer}，一起来学习吧`,
        image: appLogo ? appLogo + viewStyle.imageSuffix.fit100 : undefined,
      }),
  });
}
