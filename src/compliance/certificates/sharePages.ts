import { globalValueConfig } from '../../services/login/globalValueConfig';
import type { ShopInfo } from '../../services/login/loginRecord';
import { appTool } from '../../services/publicTool/appTool';
import type { Navigation } from '../../services/navigation/navigation';
import type { Id } from '../../services/request/sent';
import { pageAddress } from '../../services/sharing/pageAddress';
import { offerPage } from '../../kit/share-popup/offerPage';

/** Offers a page about the signed-in shop's exams. Without the shop there is none. */
async function sharePage(
  navigation: Navigation,
  pageOf: (shop: ShopInfo) => Parameters<typeof offerPage>[0],
): Promise<void> {
  const shop = await appTool.getShopInfo().catch(() => undefined);
  if (shop && navigation.isFocused()) offerPage({ ...pageOf(shop), hasMoments: true });
}

const { h5Route } = globalValueConfig;
const practice = '家政行业互联网考试报证题库与答案';
const explanation =
  '考试报证功能是TorvinHomvera和考试报证机构联合开发的互联网产品，汇总了家政行业题库大数据，智能出题，综合测评技师能力。';

/** Offers the questions of a course, which students practise with on a page of their own. */
export const handleShareClick = (
  navigation: Navigation,
  { certId, certName }: { certId: Id; certName: string },
) =>
  sharePage(navigation, ({ appLogo, companyId }) => ({
    title: `${certName} 报证试题和答案`,
    content: practice,
    sms: `${practice}: `,
    image: appLogo,
    url: pageAddress(h5Route.textualResearchUrl, { certId, companyId }),
  }));

/** Offers the page that explains the exams. */
export const shareExplanation = (navigation: Navigation) =>
  sharePage(navigation, ({ logoUrl }) => ({
    title: '考试报证功能说明',
    content: explanation,
    sms: explanation,
    image: logoUrl,
    url: h5Route.examineHlepAndDemo,
  }));
