/*
 * Builds the data that the demonstrations work with: picture, document and PDF addresses joined
 * from the configured hosts, a product card and a list of share targets. The addresses are put
 * together once, when the module loads. programVersion and sampleShareList read the debug flag,
 * the shop and the help route at each call, so they follow a later change of these.
 */
import { viewStyle } from '../../look/viewStyle';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { myShop } from '../../services/login/session';
import { settings } from '../../config/settings';
import { MiniProgramType, SharePlatform, ShareType } from '../../services/enums';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ShareItem } from '../../kit/share-popup/ComponentTool';

/** What the demonstrations hand over. Any reachable addresses serve. */
const { objectStore, mobileWeb } = settings.hosts;

/**
 * The numbers become file names: 1 gives sample-cover-1.jpg, and 3 gives the last one.
 */
export const samplePictures = [1, 2, 3].map(
  (number) => `${objectStore}/queloresource/appimage/sample-cover-${number}.jpg`,
);
/**
 * The assertion holds because the array above is made from three literals.
 */
export const samplePicture = samplePictures[0]!;
export const sampleCode = `${objectStore}/queloresource/appimage/qrcode-sample.png`;
export const sampleDocument = `${objectStore}/queloresource/appimage/sample.docx`;
export const samplePdfs = ['contract', 'insurance'].map(
  (name) => `${objectStore}/queloresource/appimage/sample-${name}.pdf`,
);
export const productPage = mobileWeb;

export const product = {
  title: 'Homvera生意助手',
  content: '帮家政公司管好家政员、客户和合同的手机APP',
  image: viewStyle.defaultHeader.defalutAppLogo,
  url: productPage,
};

/** Test builds open the preview of a mini program. */
export const programVersion = () =>
  globalValueConfig.debug ? MiniProgramType.PREVIEW : MiniProgramType.RELEASE;

/** One target of each kind. */
export function sampleShareList(): ShareItem[] {
  // A shop whose logo is null or undefined still gives a string here, for the web content as well
  // as for the icons.
  const logo = myShop().logoUrl ?? '';
  const { helpCenter } = globalValueConfig.h5Route;
  const { WEIXIN, WEIXIN_CIRCLE, SAVE, MSM, HTML } = SharePlatform;
  const title = '标题';
  // The web and picture contents are each spread into two items, whose share data then differ in
  // the platform alone.
  const web = { shareType: ShareType.WEB, title, content: '内容', image: logo, url: helpCenter };
  const picture = { shareType: ShareType.IMAGE, title, image: samplePicture };
  // The icon is left out of this type because the return statement adds it.
  const items: Omit<ShareItem, 'icon'>[] = [
    {
      name: '微信-网页',
      desc: '网页',
      descBgColor: viewStyle.font.color.main,
      newFlag: true,
      shareContentData: { platform: WEIXIN, ...web },
    },
    {
      name: '朋友圈-网页',
      desc: '网页',
      shareContentData: { platform: WEIXIN_CIRCLE, ...web },
    },
    { name: '微信-图片', shareContentData: { platform: WEIXIN, ...picture } },
    { name: '朋友圈-图片', shareContentData: { platform: WEIXIN_CIRCLE, ...picture } },
    { name: '下载', shareContentData: { platform: SAVE, title, image: samplePicture } },
    { name: '短信', shareContentData: { platform: MSM, title, content: '测试内容' } },
    {
      name: '自定义处理',
      shareContentData: {
        platform: HTML,
        title,
        url: helpCenter,
        customClick: () => MessageTips.showTips('自定义处理'),
      },
    },
  ];
  // The spread comes after the icon, so an item with an icon of its own would keep it. None of the
  // seven has one, and all show the logo.
  return items.map((item) => ({ icon: logo, ...item }));
}
