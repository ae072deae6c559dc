import { usePages } from '../../kit/list/usePages';
import { useLoad } from '../../kit/loading/useLoad';
import { reasonOr } from '../../services/request/reasonOr';
import { sortBy } from '../../services/request/page';
import type { Id } from '../../services/request/sent';
import { A_LEAD } from '../../shared/books/books';
import { queryContracts } from '../../shared/contract/api';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { queryClue } from '../../shared/lead/api';
import { queryFollows, queryInterviews, queryInterviewShares } from '../api';

const newestFirst = { pageSize: 10, sortInfos: sortBy('addTime', 'DESC') };

export const STILL_LOADING = '客户信息还在加载，请稍后再试';

/** A lead with all that has come of it. */
export function useClue(clueId: Id) {
  const lead = useLoad(queryClue, [clueId], {
    failed: reasonOr('查询客户信息失败,请稍后重试'),
  });
  const follows = usePages({ clueId, ...newestFirst }, queryFollows, { quiet: true });
  const interviews = useLoad(queryInterviews, [clueId], { quiet: true });
  /** Workers who answered the shared demand. */
  const shares = useLoad(queryInterviewShares, [clueId], { quiet: true });
  const contracts = usePages(
    { bizId: clueId, bizType: A_LEAD, contractType: AddContractTypeEnum.clue, ...newestFirst },
    queryContracts,
    { quiet: true },
  );

  return {
    lead,
    follows,
    interviews,
    shares,
    contracts,
    reloadAll() {
      lead.load();
      follows.renew(true);
      interviews.load();
      shares.load();
      contracts.renew(true);
    },
  };
}
