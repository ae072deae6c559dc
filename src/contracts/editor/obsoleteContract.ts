import { MessageTips } from '../../services/feedback/MessageTips';
import { leaveWhenShown, type Navigation } from '../../services/navigation/navigation';
import type { Id } from '../../services/request/sent';
import { tellFailure } from '../../services/feedback/tellFailure';
import { deleteElecContract } from '../api';

const READING_TIME = 2000;

/** Deletes an electronic contract, and leaves the screen that showed it. */
export async function obsoleteContract(
  lqContractId: Id | null | undefined,
  contractId: Id | null | undefined,
  navigation: Navigation,
): Promise<void> {
  const endLoading = MessageTips.showLoading('删除合同...');
  try {
    await deleteElecContract(lqContractId, contractId);
  } catch (failure) {
    endLoading();
    tellFailure(failure);
    return;
  }
  endLoading();
  MessageTips.showTips('合同已删除');
  leaveWhenShown(navigation, READING_TIME);
}
