import { confirm, inform } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import { goBack, type Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { noteChange } from '../../services/request/changes';
import type { Id } from '../../services/request/sent';
import type { obsoleteContract } from './obsoleteContract';
import { shareViewLink } from './shareViewLink';

/** The contract as the opener of the editor knows it. */
export interface EditedContract {
  contractId?: Id | null;
  lqContractId?: Id | null;
  contractName?: string | null;
}

/** Messages before which the page has saved the contract. */
const AFTER_SAVING = [1, 2, 3, 12];

/** Milliseconds: the indicator covers the way back, and a page that fails takes none away. */
const LONGEST_WAIT = 15000;

interface ContractEditorMessage {
  type?: number;
  contractId?: Id;
  lqContractId?: Id;
  msg?: string;
  error?: string;
}

function readMessage(text: string): ContractEditorMessage {
  try {
    const message: unknown = JSON.parse(text);
    return message && typeof message === 'object' ? message : {};
  } catch {
    return {};
  }
}

/**
 * Does what the hosted contract editor asks for in its messages.
 *
 * @param opener where new screens open, and whose contract it is
 * @param editor the navigation of the web view that shows the editor
 */
export function editContractCallback(
  contract: EditedContract,
  viewAddress: string,
  opener: { navigation: Navigation; contractType?: number },
  editor: Navigation,
  text: string,
  remove: typeof obsoleteContract,
): void {
  const { navigation, contractType } = opener;
  const message = readMessage(text);
  const { type, contractId = '', lqContractId = '' } = message;
  const openDetail = () => pageTool.navigate(navigation, 'ContractDetail', { id: contractId });
  if (AFTER_SAVING.includes(Number(type))) noteChange();

  switch (Number(type)) {
    case 1:
      openDetail();
      umeng.onEventWithMap('saveContract', {});
      break;
    case 2:
      // The page saves before it shares, and may then be asked to delete.
      if (lqContractId) contract.lqContractId = lqContractId;
      shareViewLink(contract.contractName || '电子合同', viewAddress, lqContractId).catch(() => {
        // The share tells of its failure itself.
      });
      umeng.onEventWithMap('shareEditContract', {});
      break;
    case 3:
      goBack(editor);
      pageTool.navigate(navigation, 'ElectronicCustomContractDetail', {
        // The page calls it so; it is the electronic contract's.
        lqContractId: contractId,
        contractType,
      });
      umeng.onEventWithMap('startSignOnlineContract', {});
      break;
    case 4:
      inform(message.msg, '确定');
      break;
    case 5:
      MessageTips.showLoading(undefined, LONGEST_WAIT);
      break;
    case 6:
      MessageTips.hideLoading();
      break;
    case 12:
      pageTool.navigate(navigation, 'SignRealNameContact', {
        lqContractId,
        contractId,
        callback: openDetail,
      });
      break;
    case 99:
      confirm(
        '合同删除后无法恢复，是否确认删除当前合同？',
        '确定',
        () => void remove(contract.lqContractId, contract.contractId, editor),
      );
      break;
    case 101:
      MessageTips.showTips(message.error);
      break;
  }
}
