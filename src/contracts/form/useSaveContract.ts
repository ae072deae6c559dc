import { useState } from 'react';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type Navigation } from '../../services/navigation';
import { given } from '../../services/request/envelope';
import type { ParamsOf } from '../../services/routeGroup';
import { A_LEAD } from '../../shared/books/books';
import { useSend } from '../../kit/useSend';
import { addContract, createContract, queryContract, updateContract } from '../api';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { bodyOf, type ContractDraft } from './contractDraft';

/** Milliseconds after which the form tells of its success and closes. */
const CLOSING = 1000;
/** Saves what stands in the form, and closes it. */
export function useSaveContract(
  navigation: Navigation,
  params: NonNullable<ParamsOf<'ContractAdd'>>,
  draft: ContractDraft,
) {
  const { addType = AddContractTypeEnum.clue, clueId, contract, callBack } = params;
  const [isSaved, setSaved] = useState(false);

  async function save() {
    const body = bodyOf(draft, addType);
    if (clueId) return createContract({ ...body, bizId: clueId, bizType: A_LEAD });
    if (!contract) return addContract(body);
    // The photos may have changed since the form got the contract.
    const { enclosureList } = given(await queryContract(contract.id));
    return updateContract({ ...body, enclosureList: enclosureList ?? [], id: contract.id });
  }

  const { send } = useSend(
    save,
    {
      done: clueId ? '添加成功' : undefined,
      failed: (failure) => failureText(failure) || (contract ? '编辑合同失败' : '添加合同失败'),
    },
    () => {
      setSaved(true);
      const reminder = Number(draft.remindDayInterval) ? '，提醒已添加' : '';
      setTimeout(() => {
        MessageTips.showTips(`合同保存成功${reminder}`);
        if (!contract) callBack?.(true);
      }, CLOSING);
      leaveWhenShown(navigation, CLOSING);
    },
  );
  return { send, isSaved };
}
