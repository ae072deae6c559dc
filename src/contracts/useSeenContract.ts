import { useState } from 'react';
import { given } from '../services/request/envelope';
import { stillAs } from '../services/request/stillAs';
import type { ContractRecord } from '../shared/contract/records';
import { queryContract } from './api';
import { statusOf } from './contractState';

type Seen = Partial<ContractRecord>;

export const workerOf = ({ auntId }: Seen) => String(auntId ?? '');
const stateOf = ({ state }: Seen) => Number(state ?? 0);

/** Who serves, for what money and how long. */
const agreementOf = (contract: Seen) => [
  workerOf(contract),
  stateOf(contract),
  ...[
    contract.auntSalary,
    contract.auntMidFee,
    contract.customerMidFee,
    contract.contractMoney,
    contract.deposit,
    contract.balancePayment,
    contract.workDay,
    contract.effectTime,
    contract.expireTime,
  ].map((value) => Number(value ?? 0)),
];

function changeIn(seen: Seen, now: Seen): string {
  if (workerOf(seen) !== workerOf(now)) return `服务人员已换成${now.auntName ?? '其他人'}`;
  if (stateOf(seen) !== stateOf(now)) return `合同${statusOf(now.state)?.title ?? '状态已变化'}`;
  return '合同的金额或时间已修改';
}

/**
 * The contract that a form is about, as its user has seen it. `stillSeen` reads it once more before
 * money or people in it are overwritten: where a colleague was faster, the user is told, and the
 * form goes on with how things stand now.
 */
export function useSeenContract(
  opened: ContractRecord,
  part: (contract: Seen) => unknown = agreementOf,
) {
  const [seen, setSeen] = useState(opened);
  /** `next` is what it is to be: stored already, it is the user's own, by a try whose answer was lost. */
  async function stillSeen(next?: Seen): Promise<ContractRecord> {
    const now = given(await queryContract(seen.id));
    await stillAs(
      seen,
      async () => now,
      part,
      () => {
        setSeen(now);
        return `${changeIn(seen, now)}，请核对后再提交`;
      },
      next && { ...seen, ...next },
    );
    return now;
  }
  return { seen, stillSeen };
}
