import { resized } from '../../look/pictures';
import { shareByHost } from '../../services/sharing/shareByHost';
import { getSpShareEnv } from '../../services/certificateConfig';
import { viewStyle } from '../../look/viewStyle';
import { appConfig } from '../../config/appConfig';
import { me } from '../../services/login/session';
import { settings } from '../../config/settings';
import { AppletH5TypeEnum, SharePlatform } from '../../services/enums';
import { share } from '../../services/nativeAPI/share';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { initialOf } from '../../services/values/graphemes';
import { pageAddress, pageQuery } from '../../services/sharing/pageAddress';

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
  /** What that page is told. Read once the sharer is known. */
  param: () => Parameters<typeof pageQuery>[0];
}

/** Sends a friend the card of a course, or the page that leads there. */
export function shareCourse(navigation: Navigation, course: SharedCourse): Promise<void> {
  const { title, offer = title, content = '', picture, fixedPicture, page, param } = course;
  const nameOfSharer = () => me().name ?? '';
  return shareByHost(navigation, {
    miniProgram: () =>
      share.shareSP(
        `${initialOf(nameOfSharer())}老师邀请您一起学习${title}`,
        settings.webOrigin,
        content,
        fixedPicture ?? (picture && resized(picture, CARD_SIZE)),
        appConfig.onlineTrainUserName,
        pageAddress(`/${page.replace(/^\//, '')}`, param()),
        getSpShareEnv(),
      ),
    page: ({ appLogo }) => {
      const name = nameOfSharer();
      return pageTool.shareAppletH5(AppletH5TypeEnum.STUDENT, pageQuery(param()), page, {
        platform: SharePlatform.WEIXIN,
        title: `${name}邀请您一起学习`,
        content: `${name}给您分享了${offer}，一起来学习吧`,
        image: appLogo ? resized(appLogo, viewStyle.imageSuffix.fit100) : undefined,
      });
    },
  });
}
