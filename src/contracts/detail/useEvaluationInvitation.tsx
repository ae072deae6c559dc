import { useState } from 'react';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Navigation } from '../../services/navigation/navigation';
import { handleDetailClick } from '../../shared/evaluations/handleDetailClick';
import { useInviteCustomer } from '../../shared/evaluations/useInviteCustomer';
import { InviteEvaluateShareModal } from '../../shared/evaluations/InviteEvaluateShareModal';
import type { ContractCostDetail } from '../records';
import { chooseWorker } from './chooseWorker';
import type { ContractRecord } from '../../shared/contract/records';

const noteOf = ({ auntCommentVo }: ContractCostDetail) => (auntCommentVo?.id ? '（已评价）' : '');

/** Has the customer rate a worker, or shows how she was rated. */
export function useEvaluationInvitation(
  navigation: Navigation,
  { bizId, bizType }: ContractRecord,
) {
  const [chosen, setChosen] = useState<ContractCostDetail>();
  const invite = useInviteCustomer();
  const [isInviting, setInviting] = useState(false);

  function choose(worker: ContractCostDetail): void {
    const { id, commentType } = worker.auntCommentVo ?? {};
    if (id) {
      handleDetailClick({ id, commentType }, navigation);
      return;
    }
    setChosen(worker);
    setInviting(true);
  }

  return {
    inviteEvaluation: (workers: ContractCostDetail[]) => chooseWorker(workers, choose, noteOf),
    invitationSheet: (
      <InviteEvaluateShareModal
        visible={isInviting}
        outText={`（${chosen?.name ?? ''}）`}
        onCancel={() => setInviting(false)}
        onShare={(target, templateId) => {
          setInviting(false);
          const { userId, name, auntSex, auntHeadPhoto } = chosen ?? {};
          if (!userId) {
            MessageTips.showTips('选择阿姨无效');
            return;
          }
          void invite(target, templateId, {
            auntId: userId,
            name,
            sex: auntSex,
            auntHeadPhoto,
            bizId: bizId ?? undefined,
            bizType: bizType ?? undefined,
          });
        }}
      />
    ),
  };
}
