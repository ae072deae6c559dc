import { globalValueConfig } from '../services/login/globalValueConfig';
import type { Id, Sent } from '../services/request/sent';
import { pageAddress } from '../services/sharing/pageAddress';
import { me } from '../services/login/session';
import { settings } from '../config/settings';

/** The hosted pages that codes and links of posters open. */

/** Where people apply whom a poster has found. They belong to its maker. */
export const findWorkerPage = (posterId: Id): string =>
  pageAddress(globalValueConfig.posterH5, { addUserId: me().id, id: posterId });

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
