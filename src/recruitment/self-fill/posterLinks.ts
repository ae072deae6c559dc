import { appConfig } from '../../services/config/appConfig';
import { globalValueConfig } from '../../services/config/globalValueConfig';
import { failureText } from '../../services/hostCall';
import { appTool } from '../../services/publicTool/appTool';
import { given } from '../../services/request/envelope';
import type { Id } from '../../services/request/sent';
import { createPosterId, mapContent, queryCode, queryEmployee } from '../api';
import { demandPage, resumePage } from '../pageAddresses';
import type { Mode } from './modes';

/** A poster's code with the address behind it. They belong together. */
export interface PosterLink {
  code: string;
  page: string;
  /** Only of posters whose picture is kept. */
  posterId?: string;
}

const CODE_SIZE = 200;

/** Tells the form who has shared it. The host may open this screen before the shop is known. */
async function sharerText(posterId: string): Promise<string> {
  const user = await appTool.getUserInfo();
  const { shopInfo, shopCode } = globalValueConfig;
  const encoded = (text?: string | null) => encodeURIComponent(text ?? '');
  return (
    `shopName=${encoded(shopInfo?.name ?? user.shopName)}&userName=${encoded(user.name)}` +
    `&shop=${shopCode || user.shopId || ''}&company=${shopInfo?.companyId ?? user.companyId ?? ''}` +
    `&recommend=${user.id ?? ''}&posterId=${posterId}`
  );
}

async function resumeLink(): Promise<PosterLink> {
  const posterId = await createPosterId();
  const page = resumePage(posterId, await mapContent(await sharerText(posterId), 0));
  return { posterId, page, code: await queryCode(page, CODE_SIZE) };
}

const companyId = async (): Promise<Id> =>
  appConfig.companyId || given((await appTool.getShopInfo()).companyId);

async function demandLink(): Promise<PosterLink> {
  const employee = await queryEmployee();
  const page = demandPage({
    companyId: await companyId(),
    name: employee?.name,
    addUserId: employee?.id,
    shopId: employee?.shopId,
  });
  return { page, code: await queryCode(page, CODE_SIZE) };
}

export const makeLink: Record<Mode, () => Promise<PosterLink>> = {
  resume: resumeLink,
  demand: demandLink,
};

export const linkOptions = {
  resume: {
    failed: (failure: unknown) => `获取分享参数二维码失败： ${failureText(failure)}`,
  },
  demand: {},
};
