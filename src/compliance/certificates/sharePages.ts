import { viewStyle } from '../../look/viewStyle';
import { globalValueConfig, type ShopInfo } from '../../services/globalValueConfig';
import { SharePlatform, ShareType } from '../../services/enums';
import { appTool } from '../../services/publicTool/appTool';
import type { Id } from '../../services/request/sent';
import { DEFAULT_LOGO } from '../../kit/share-popup/performShare';
import { ComponentTool } from '../../kit/share-popup/showSharePopup';

interface SharedPage {
  title: string;
  content: string;
  image?: string;
  url: string;
  /** What stands before the address in an SMS. */
  sms: string;
}

/** Offers a page about the signed-in shop's exams. Without the shop there is none. */
async function sharePage(pageOf: (shop: ShopInfo) => SharedPage): Promise<void> {
  const shop = await appTool.getShopInfo().catch(() => undefined);
  if (!shop) return;
  const { sms, ...page } = pageOf(shop);
  const card = { ...page, image: page.image || DEFAULT_LOGO, shareType: ShareType.WEB };
  const { weixin, weixin_circle: moments, msm } = viewStyle.shareIcon;
  ComponentTool.showSharePopup([
    {
      name: '分享微信',
      icon: weixin,
      shareContentData: { ...card, platform: SharePlatform.WEIXIN },
    },
    {
      name: '分享朋友圈',
      icon: moments,
      shareContentData: { ...card, platform: SharePlatform.WEIXIN_CIRCLE },
    },
    {
      name: '短信',
      icon: msm,
      shareContentData: { platform: SharePlatform.MSM, content: sms + page.url },
    },
  ]);
}

const { h5Route } = globalValueConfig;
const practice = '家政行业互联网考试报证题库与答案';
const explanation =
  '考试报证功能是TorvinHomvera和考试报证机构联合开发的互联网产品，汇总了家政行业题库大数据，智能出题，综合测评技师能力。';

/** Offers the questions of a course, which students practise with on a page of their own. */
export const handleShareClick = ({ certId, certName }: { certId: Id; certName: string }) =>
  sharePage(({ appLogo, companyId }) => ({
    title: `${certName} 报证试题和答案`,
    content: practice,
    sms: `${practice}: `,
    image: appLogo,
    url: `${h5Route.textualResearchUrl}?certId=${certId}&companyId=${companyId ?? ''}`,
  }));

/** Offers the page that explains the exams. */
export const shareExplanation = () =>
  sharePage(({ logoUrl }) => ({
    title: '考试报证功能说明',
    content: explanation,
    sms: explanation,
    image: logoUrl,
    url: h5Route.examineHlepAndDemo,
  }));
