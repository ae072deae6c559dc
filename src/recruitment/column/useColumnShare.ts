import { copy } from '../../kit/copy';
import { getSpShareEnv } from '../../services/certificateConfig';
import { appConfig } from '../../config/appConfig';
import { myCompany, myShop } from '../../services/login/session';
import { settings } from '../../config/settings';
import { knowSharer } from '../../services/sharing/knowSharer';
import { SharePlatform } from '../../services/enums';
import { share } from '../../services/nativeAPI/share';
import type { Navigation } from '../../services/navigation/navigation';
import { shareByHost } from '../../services/sharing/shareByHost';
import { pageTool } from '../../services/publicTool/pageTool';
import { storeContent } from '../../services/publicTool/qrCodeTool';
import { encodedQuery, pageQuery } from '../../services/sharing/pageAddress';
import { useSend } from '../../kit/sending/useSend';
import { queryColumnCode } from './api';

const PAGE = '/pages/wantedColumn/list';
/** Of the hosted page that leads into the mini program. */
const COLUMN_BRIDGE = 6;
const CONTENT = '请您评价阿姨在服务期间的工作情况，以便我们提供更好的服务。';

const { hosts } = settings;

/** A new short id for each share, behind which the column's page finds company and shop. */
async function createPageId() {
  await knowSharer();
  return storeContent(pageQuery({ companyId: myCompany(), shopId: myShop().id }));
}

const shopName = () => myShop().name;
const titleOf = () => `${shopName()}招聘栏`;

/** The ways to share the column. Each closes the sheet once the page's id is there. */
export function useColumnShare(navigation: Navigation, close: () => void) {
  const picture = `${hosts.image}/pelcloud/00000/recruitmentShareBg.png`;
  const { send: shareCard } = useSend({
    send: createPageId,
    stays: true,
    next: (id) => {
      close();
      const title = titleOf();
      void shareByHost(navigation, {
        miniProgram: () =>
          share.shareSP(
            title,
            settings.webOrigin,
            CONTENT,
            picture,
            appConfig.ampNewUserName,
            `${PAGE}?id=${id}`,
            getSpShareEnv(),
          ),
        page: () =>
          pageTool.shareAppletH5(COLUMN_BRIDGE, `id=${id}`, PAGE, {
            platform: SharePlatform.WEIXIN,
            title,
            content: CONTENT,
            image: picture,
          }),
      });
    },
  });

  const { send: makeLink } = useSend({
    send: async (_share: (link: string) => void) => {
      const id = await createPageId();
      close();
      const code = await queryColumnCode(id);
      const query = encodedQuery({ shopname: shopName(), miniurl: code });
      return `${hosts.picture}/lqht/recruitment.html#/?${query}`;
    },
    stays: true,
    next: (link, share) => share(link),
  });
  const postLink = (link: string) => {
    const logo = `${hosts.static}/velto/veltoprod/cluemanage_new/auntplateform-share.png`;
    // The host tells how it ends.
    share.shareWebpage(SharePlatform.WEIXIN_CIRCLE, titleOf(), CONTENT, logo, link).catch(() => {});
  };
  const copyLink = (link: string) => copy(link, '复制成功');
  return {
    shareCard: () => void shareCard(),
    shareLink: () => void makeLink(postLink),
    copyLink: () => void makeLink(copyLink),
  };
}
