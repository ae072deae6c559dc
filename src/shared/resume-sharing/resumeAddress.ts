import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../../services/globalValueConfig';
import { settings } from '../../config/settings';
import type { Id } from '../../services/request/sent';

interface ResumePage {
  auntId?: Id;
  /** A saved state of the résumé, shown in place of the present one. */
  snapshotId?: Id;
  showShopInfo?: boolean;
}

/** Address of the hosted page that shows a worker's résumé to customers. */
export function resumeAddress({ auntId, snapshotId, showShopInfo = true }: ResumePage): string {
  const { debug, userInfo, shopCode } = globalValueConfig;
  const query = [
    snapshotId ? `snapshotId=${snapshotId}` : `auntId=${auntId}`,
    `companyId=${appConfig.companyId}`,
    'source=app',
    `shareUid=${userInfo?.id ?? ''}`,
    `showShopInfo=${showShopInfo}`,
    `shopCode=${shopCode || userInfo?.shopId || ''}`,
  ];
  const page = `${settings.hosts.image}/static/pel/resume${debug ? '-test' : ''}/index.html`;
  return `${page}#/pages/aunt/auntDetail/auntDetail?${query.join('&')}`;
}
