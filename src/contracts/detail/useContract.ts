import { useLoad } from '../../kit/loading/useLoad';
import type { Failure } from '../../services/failure';
import { reasonOr } from '../../services/request/reasonOr';
import { given } from '../../services/request/envelope';
import type { Id } from '../../services/request/sent';
import { queryNewestReport } from '../../shared/credit/api';
import { queryContract, queryCostDetails } from '../api';
import { creditItemsOf } from './creditItems';

/** A colleague may have deleted it, which only the back end's own words tell. */
export const because = (what: string) => (failure: Failure) => {
  const reason = !failure.isUnanswered && reasonOr('')(failure);
  return reason ? `${what}，${reason}` : what;
};

/** A contract with its money and the credit of its present worker. */
export function useContract(id: Id) {
  const contract = useLoad(async () => given(await queryContract(id)), [id], {
    failed: because('获取合同信息失败'),
  });
  const costs = useLoad(queryCostDetails, [id], { failed: because('获取合同收支信息失败') });
  const idCard = contract.value?.auntIdcard;
  const { value: report } = useLoad(queryNewestReport, idCard && [idCard], { quiet: true });
  return { contract, costs, creditItems: report === undefined ? [] : creditItemsOf(report) };
}
