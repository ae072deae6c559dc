import type { Failure } from '../../services/failure';
import { me, myCompany, myShop } from '../../services/login/session';
import { appTool } from '../../services/publicTool/appTool';
import { given } from '../../services/request/envelope';
import type { Id } from '../../services/request/sent';
import { queryPageCode, storeContent } from '../../services/publicTool/qrCodeTool';
import { refreshSharer } from '../../services/sharing/knowSharer';
import { encodedQuery } from '../../services/sharing/pageAddress';
import { createPosterId } from '../api';
import { demandPage, resumePage } from '../pageAddresses';
import type { Mode } from './modes';

/** A poster's code, and of a résumé's what belongs together with it. */
export interface PosterLink {
  code: string;
  /** The address behind the code. */
  page?: string;
  posterId?: string;
}

const CODE_SIZE = 200;

/** Tells the form who has shared it. The host may open this screen before the shop is known. */
async function sharerText(posterId: string): Promise<string> {
  await refreshSharer();
  const user = await appTool.getUserInfo();
  const shop = myShop();
  return encodedQuery({
    shopName: shop.name,
    userName: user.name,
    shop: shop.id,
    company: myCompany(),
    recommend: user.id,
    posterId,
  });
}

async function resumeLink(): Promise<PosterLink> {
  const posterId = await createPosterId();
  const page = resumePage(posterId, await storeContent(await sharerText(posterId), false, 0));
  return { posterId, page, code: await queryPageCode(page, CODE_SIZE) };
}

const companyId = async (): Promise<Id> =>
  myCompany() || given((await appTool.getShopInfo()).companyId);

/** To whom those who fill in the form belong. */
const sharer = () => ({
  name: me().name,
  addUserId: me().id,
  shopId: me().shopId || myShop().id,
});

async function demandLink(): Promise<PosterLink> {
  const page = demandPage({ companyId: await companyId(), ...sharer() });
  return { code: await queryPageCode(page, CODE_SIZE) };
}

/** The form for a card, which needs no code. Without a company it would belong to nobody. */
export function demandForm(): string | undefined {
  if (!myCompany()) return undefined;
  return demandPage({ companyId: myCompany(), ...sharer() });
}

export const makeLink: Record<Mode, () => Promise<PosterLink>> = {
  resume: resumeLink,
  demand: demandLink,
};

export const linkOptions = {
  resume: {
    failed: (failure: Failure) => `获取分享参数二维码失败： ${failure.message}`,
  },
  demand: {},
};
