import { useLoad } from '../../kit/loading/useLoad';
import { getShopInfo } from '../../services/publicTool/shop';
import type { Id } from '../../services/request/sent';
import { queryShopSharing } from '../../shared/resume-sharing/api';
import { queryAunt, queryResumeCode } from '../api';

/** What a worker's business card shows. */
export const useBusinessCard = (id: Id, showPhone?: boolean) => ({
  aunt: useLoad(queryAunt, [id], { loading: '加载中...', once: true }),
  shop: useLoad(getShopInfo, [], { quiet: true, once: true }),
  /** Whether the shop shares surnames alone. */
  sharing: useLoad(queryShopSharing, [], { quiet: true, once: true }),
  /** Address of the mini-program code that opens the résumé. */
  code: useLoad(queryResumeCode, [id, showPhone], { once: true }),
});
