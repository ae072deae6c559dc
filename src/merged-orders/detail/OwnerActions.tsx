import { useState } from 'react';
import { confirm } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import { goBack, type Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { stillAs } from '../../services/request/stillAs';
import { useSend } from '../../kit/sending/useSend';
import { changeOrderState, deleteOrder, queryOrder } from '../api';
import { isOpenOrder } from '../orderTexts';
import { NOWHERE } from '../position';
import type { MergedOrder } from '../records';
import { CloseOrderDialog } from './CloseOrderDialog';
import { MergeOrderOwnerMenu } from './MergeOrderOwnerMenu';
import { OwnerBar } from './OrderBar';

interface OrderActionsProps {
  navigation: Navigation;
  order: MergedOrder;
  onShare: () => void;
  /** The order has these values by now, or else is to be read again. */
  onChange: (fields?: Partial<MergedOrder>) => void;
}

/** What the publisher does with the order: edits, closes, opens, deletes and shares it. */
export function OwnerActions({ navigation, order, onShare, onChange }: OrderActionsProps) {
  const [hasMenu, setMenu] = useState(false);
  const [isClosing, setClosing] = useState(false);
  const isOpen = isOpenOrder(order);
  const { id } = order;

  const { send: changeState } = useSend<[reason?: string], unknown>({
    send: async (closeReason) => {
      const changed = isOpen ? '该合单已关闭' : '该合单已开启';
      await stillAs(order, () => queryOrder(id, NOWHERE), isOpenOrder, changed);
      await changeOrderState({ id, orderState: isOpen ? 0 : 1, closeReason });
    },
    stays: true,
    next: () => {
      setClosing(false);
      onChange({ orderState: isOpen ? 0 : 1 });
    },
  });
  const { send: remove } = useSend({ send: () => deleteOrder(id), next: () => goBack(navigation) });

  const edit = () => {
    if (!isOpen) {
      MessageTips.showTips('您已关闭合单，请开启合单后在进行编辑');
      return;
    }
    setMenu(false);
    pageTool.navigate(navigation, 'THPublish', { details: order });
  };
  const askToDelete = () => {
    setMenu(false);
    confirm(
      '删除合单后无法恢复，确认是否要删除该合单吗？“确定”即删除并回到列表页，“取消”留在当前。',
      '确定',
      () => void remove(),
    );
  };

  return (
    <>
      <OwnerBar
        isOpen={isOpen}
        onMore={() => setMenu(true)}
        onShare={() =>
          isOpen ? onShare() : MessageTips.showTips('您已关闭合单，请开启合单后在进行操作')
        }
      />
      <MergeOrderOwnerMenu
        visible={hasMenu}
        isNormalColor={isOpen}
        onCancel={() => setMenu(false)}
        edit={edit}
        onClose={() => {
          setMenu(false);
          setClosing(isOpen);
          if (!isOpen) void changeState();
        }}
        onDelete={askToDelete}
      />
      <CloseOrderDialog
        // A lost answer may have closed the order all the same: a second tap would open it.
        visible={isClosing && isOpen}
        onCancel={() => setClosing(false)}
        onSubmit={(reason) => void changeState(reason)}
      />
    </>
  );
}
