import { useState } from 'react';
import { useForm } from '../../kit/form/useForm';
import { useLoad } from '../../kit/loading/useLoad';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Navigation } from '../../services/navigation/navigation';
import { reasonOr } from '../../services/request/reasonOr';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { A_LEAD } from '../../shared/books/books';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { queryClue } from '../../shared/lead/api';
import { addContract, createContract, queryContractProducts, updateContract } from '../api';
import { useSeenContract } from '../useSeenContract';
import { bodyOf, draftOf, today, type ContractDraft } from './contractDraft';
import { refusalOf } from './refusalOf';

type Entered = Partial<ContractDraft>;

/** What every row of the form is given. */
export interface DraftProps {
  draft: ContractDraft;
  /** A function gets what was entered so far. */
  enter: (fields: Entered | ((held: Entered) => Entered)) => void;
}

/** Milliseconds after which the form tells of its success and closes. */
const CLOSING = 1000;

/** The contract that a form works on: what was entered lies over the lead, the contract and the services that it began with. */
export function useContractForm(
  navigation: Navigation,
  params: NonNullable<ParamsOf<'ContractAdd'>>,
) {
  const { clue, none } = AddContractTypeEnum;
  const { addType = clue, clueId, contract, callBack } = params;
  const { seen, stillSeen } = useSeenContract(contract ?? { id: '' });
  const lead = useLoad(queryClue, clueId && [clueId], { failed: '查询线索失败' });
  // A new contract begins with the first one, which must not become another under the user's hands.
  const products = useLoad(queryContractProducts, [], { failed: '获取产品列表失败', once: true });
  const [openedOn] = useState(today);
  const draftWith = (entered: Entered, held = seen) =>
    draftOf(
      { ...params, contract: contract && held },
      lead.value,
      products.value ?? [],
      entered,
      openedOn,
    );
  // A contract that tells no kind of its own is stored as a customer's.
  const bodyWith = (entered: Entered, held = seen) =>
    bodyOf(draftWith(entered, held), addType === none ? clue : addType, held);

  const { values, enter, submit, hold } = useForm(navigation, {
    start: {} as Entered,
    // The same contract, whatever the form was opened from.
    what: () => ['contract', contract?.id],
    // What else is known of the customer by the next try may come from the contract itself.
    typed(entered) {
      const { customerPhone, auntId } = draftWith(entered);
      return { customerPhone, auntId };
    },
    refusal: (entered) => refusalOf(draftWith(entered), addType === clue),
    async send(entered) {
      if (clueId) return createContract({ ...bodyWith(entered), bizId: clueId, bizType: A_LEAD });
      if (!contract) return addContract(bodyWith(entered));
      // What the user has left alone may have changed since the form got the contract.
      const now = await stillSeen(bodyWith(entered) as typeof seen);
      const enclosureList = now.enclosureList ?? [];
      return updateContract({ ...bodyWith(entered, now), enclosureList, id: contract.id });
    },
    done: clueId ? '添加成功' : undefined,
    failed: reasonOr(contract ? '编辑合同失败' : '添加合同失败'),
    tell(entered) {
      const reminder = Number(draftWith(entered).remindDayInterval) ? '，提醒已添加' : '';
      setTimeout(() => {
        MessageTips.showTips(`合同保存成功${reminder}`);
        if (!contract) callBack?.(true);
      }, CLOSING);
    },
    pause: CLOSING,
  });
  return { draft: draftWith(values), enter, submit, hold, products };
}
