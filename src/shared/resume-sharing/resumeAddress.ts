import { globalValueConfig } from '../../services/login/globalValueConfig';
import { me, myCompany, myShop } from '../../services/login/session';
import { settings } from '../../config/settings';
import type { Id } from '../../services/request/sent';
import { pageAddress } from '../../services/sharing/pageAddress';

interface ResumePage {
  auntId?: Id;
  /** A saved state of the résumé, shown in place of the present one. */
  snapshotId?: Id;
  showShopInfo?: boolean;
}

/** Address of the hosted page that shows a worker's résumé to customers. */
export function resumeAddress({ auntId, snapshotId, showShopInfo = true }: ResumePage): string {
  const { debug } = globalValueConfig;
  const page = `${settings.hosts.image}/static/pel/resume${debug ? '-test' : ''}/index.html`;
  return pageAddress(`${page}#/pages/aunt/auntDetail/auntDetail`, {
    ...(snapshotId ? { snapshotId } : { auntId }),
    companyId: myCompany(),
    source: 'app',
    shareUid: me().id,
    showShopInfo,
    shopCode: myShop().id,
  });
}
