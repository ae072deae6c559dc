import { globalValueConfig } from '../services/globalValueConfig';
import { appTool } from '../services/publicTool/appTool';
import type { Id, Sent } from '../services/request/sent';
import { pageAddress } from '../services/pageAddress';
import { settings } from '../config/settings';

/** The hosted pages that codes and links of posters open. */

/** Where people apply whom a poster has found. They belong to its maker, whom a host may tell late. */
export async function findWorkerPage(posterId: Id): Promise<string> {
  const { id } = await appTool.getUserInfo();
  return pageAddress(globalValueConfig.posterH5, { addUserId: id, id: posterId });
}

/** Where workers fill in their own résumé. What is to be known of the sharer stands behind `mappingId`. */
export const resumePage = (posterId: Id, mappingId: Id): string =>
  `${pageAddress(globalValueConfig.h5Route.micrositePre, { posterId, mappingId })}#/pages/resume/index/index`;

type Sharer = Sent<{ companyId: Id; name: string; addUserId: Id; shopId: Id }>;

/** Where customers register what they need. */
export const demandPage = ({ companyId, name, addUserId, shopId }: Sharer): string =>
  pageAddress(`${settings.hosts.picture}/lqht/checkInRequirements.html#/`, {
    companyId,
    name,
    addUserId,
    shopId,
  });
