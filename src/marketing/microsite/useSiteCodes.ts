import { useEffect, useState } from 'react';
import { appConfig } from '../../config/appConfig';
import type { ShopInfo } from '../../services/globalValueConfig';
import { util } from '../../services/nativeAPI/util';
import { qrCodeTool, qrCodeUrlLinkTool, storeContent } from '../../services/publicTool/qrCodeTool';
import { miniProgramQuery, siteAddress } from './siteAddress';

export interface SiteCodes {
  /** Short id of what the mini program is told; empty until it is known. */
  mappingId: string;
  /** Pictures of the codes that lead to the mini program and to the site. */
  miniProgramCode: string;
  siteCode: string;
  /** Opens the mini program from outside of WeChat. */
  miniProgramLink: string;
}

const none: SiteCodes = { mappingId: '', miniProgramCode: '', siteCode: '', miniProgramLink: '' };
const SITE_CODE = 825;
/** Days for which the link works. */
const LINK_DAYS = 10;

const codesOf = (scene: string): Promise<Partial<SiteCodes>>[] => [
  qrCodeTool
    .createMiniProgramQRCode({
      auto_color: false,
      is_hyaline: false,
      page: appConfig.micrositeMiniProgramPage,
      scene,
      width: 400,
      appId: appConfig.micrositeAppId,
    })
    .then((miniProgramCode) => ({ miniProgramCode })),
  util.createQRCode(siteAddress(true), SITE_CODE, SITE_CODE).then((siteCode) => ({ siteCode })),
  qrCodeUrlLinkTool
    .createMiniProgramQRCodeUrlLink({
      appId: appConfig.micrositeAppId,
      expireType: 1,
      expireTime: 0,
      expireInterval: LINK_DAYS,
      isExpire: true,
      query: scene,
    })
    .then((miniProgramLink) => ({ miniProgramLink })),
];

/** The ways into the site, made anew for each answer about the shop. What fails leaves what was there. */
export function useSiteCodes(shop: ShopInfo | null | undefined): SiteCodes {
  const [codes, setCodes] = useState(none);
  useEffect(() => {
    if (!shop) return undefined;
    let isNewest = true;
    const keep = (found: Partial<SiteCodes>) =>
      isNewest && setCodes((last) => ({ ...last, ...found }));
    storeContent(miniProgramQuery(shop)).then(
      (mappingId) => {
        keep({ mappingId });
        codesOf(`id=${mappingId}`).forEach((code) => code.then(keep, () => {}));
      },
      () => {},
    );
    return () => {
      isNewest = false;
    };
  }, [shop]);
  return codes;
}
