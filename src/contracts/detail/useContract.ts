import { useEffect } from 'react';
import { useLoad } from '../../kit/useLoad';
import { given } from '../../services/request/envelope';
import type { Id } from '../../services/request/sent';
import { queryContract, queryCostDetails } from '../api';
import { creditItemsOf } from './creditItems';
import { queryNewestReport } from '../../shared/credit/api';

/** A contract with its money and the credit of its present worker, as they are each time the screen shows. */
export function useContract(id: Id) {
  const contract = useLoad(async () => given(await queryContract(id)), [id], {
    failed: '获取合同信息失败',
    atFocus: true,
  });
  const costs = useLoad(async () => (await queryCostDetails(id)) ?? [], [id], {
    failed: '获取合同收支信息失败',
    atFocus: true,
  });

  const idCard = contract.value?.auntIdcard;
  const report = useLoad(queryNewestReport, [idCard ?? ''], { quiet: true, byHand: true });
  const { load: check } = report;
  useEffect(() => {
    if (contract.value?.auntIdcard) check();
  }, [contract.value, check]);

  return {
    contract,
    costs,
    creditItems: report.value === undefined ? [] : creditItemsOf(report.value),
  };
}
