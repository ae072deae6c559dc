import { globalValueConfig } from '../services/globalValueConfig';
import type { Id, Sent } from '../services/request/sent';
import { settings } from '../config/settings';

/** The hosted pages that codes and links of posters open. They read the values as they are. */

/** Where people apply whom a poster has found. */
export const findWorkerPage = (posterId: Id): string =>
  `${globalValueConfig.posterH5}?addUserId=${globalValueConfig.userInfo?.id ?? ''}&id=${posterId}`;

/** Where workers fill in their own résumé. What is to be known of the sharer stands behind `mappingId`. */
export const resumePage = (posterId: Id, mappingId: Id): string =>
  `${globalValueConfig.h5Route.micrositePre}?posterId=${posterId}&mappingId=${mappingId}#/pages/resume/index/index`;

type Sharer = Sent<{ companyId: Id; name: string; addUserId: Id; shopId: Id }>;

/** Where customers register what they need. */
export const demandPage = ({ companyId, name, addUserId, shopId }: Sharer): string =>
  `${settings.hosts.picture}/lqht/checkInRequirements.html#/` +
  `?companyId=${companyId ?? ''}&name=${name ?? ''}&addUserId=${addUserId ?? ''}&shopId=${shopId ?? ''}`;
