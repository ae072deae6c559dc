import { useCallback } from 'react';
import { useLoad } from '../../kit/useLoad';
import { getShopInfo } from '../../services/publicTool/shop';
import type { Id } from '../../services/request/sent';
import { queryAunt, queryResumeCode } from '../api';

const quietly = { failed: '' };
const covering = { loading: '加载中...' };

/** What a worker's business card shows. */
export const useBusinessCard = (id: Id, showPhone?: boolean) => ({
  aunt: useLoad(
    useCallback(() => queryAunt(id), [id]),
    covering,
  ),
  shop: useLoad(getShopInfo, quietly),
  /** Address of the mini-program code that opens the résumé. */
  code: useLoad(useCallback(() => queryResumeCode(id, showPhone), [id, showPhone])),
});
