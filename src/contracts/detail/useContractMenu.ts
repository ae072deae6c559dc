import { confirm } from '../../services/feedback/confirm';
import { leaveWhenShown, type Navigation } from '../../services/navigation/navigation';
import { componentTool } from '../../kit/menus/componentTool';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import { deleteContract } from '../api';
import { because } from './useContract';

/** The menu of the header: what was done with the contract, and its end. */
export function useContractMenu(navigation: Navigation, id: Id): () => void {
  const { send: remove } = useSend({
    send: () => deleteContract(id),
    done: '删除成功',
    failed: because('删除失败'),
    next: () => leaveWhenShown(navigation),
  });

  return () =>
    componentTool.showSelectMenu({
      offsetX: 10,
      offsetY: 35,
      menuItems: [
        {
          text: '操作记录',
          onClick: () => pageTool.navigate(navigation, 'ContractLogList', { id }),
        },
        {
          text: '删除合同',
          onClick: () =>
            confirm('合同删除后无法恢复，是否确认删除当前合同？', '确定', () => void remove()),
        },
      ],
    });
}
