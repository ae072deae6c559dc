import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { useLatest } from '../../kit/form/useLatest';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { useLater } from '../../kit/useLater';
import { useLoad } from '../../kit/useLoad';
import { failureText } from '../../services/hostCall';
import type { Id } from '../../services/request/sent';
import { A_LEAD } from '../../shared/books/books';
import { queryClue } from '../../shared/lead/api';
import { queryFollows } from '../api';
import { queryContracts } from '../../shared/contract/api';

const newestFirst = { pageSize: 10, sortInfos: sortBy('addTime', 'DESC') };

/** A lead with what was noted on it and the contracts that came of it. */
export function useClue(clueId: Id) {
  const lead = useLoad(queryClue, [clueId], {
    failed: (failure: unknown) => failureText(failure) || '查询客户信息失败,请稍后重试',
  });
  const follows = usePages({ clueId, ...newestFirst }, queryFollows);
  const contracts = usePages(
    { bizId: clueId, bizType: A_LEAD, contractType: AddContractTypeEnum.clue, ...newestFirst },
    queryContracts,
  );

  const reload = useLatest(() => {
    lead.load();
    follows.renew(true);
  });
  const later = useLater();

  return {
    lead,
    follows,
    contracts,
    reload,
    /** The same, once the back end's lists know of what was just sent. */
    reloadLater: (delay: number) => later(reload, delay),
  };
}
