import { confirm } from '../../services/feedback/confirm';
import type { Navigation } from '../../services/navigation/navigation';
import { componentTool } from '../../kit/menus/componentTool';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import { getAuntCallName } from '../../services/login/auntCallName';
import { stillAs } from '../../services/request/stillAs';
import { deleteElecContract, queryElecContract } from '../api';
import type { ElecContract } from '../records';
import { hasSigned } from './signStages';
import { useSignAnew } from './useSignAnew';

interface ShownDocument {
  lqContractId: Id;
  contractId?: Id | null;
  contractType?: number | null;
  /** As it was read. */
  record: ElecContract | null | undefined;
}

/** The parties outside the company that have signed. */
const signersOf = ({ customerSigned, auntSigned }: ElecContract) => [
  ...(hasSigned(customerSigned) ? ['客户'] : []),
  ...(hasSigned(auntSigned) ? [getAuntCallName()] : []),
];

/** The menu of an electronic contract: to delete it, or to have it signed anew as a copy. */
export function useDocumentMenu(
  navigation: Navigation,
  { lqContractId, contractId, contractType, record }: ShownDocument,
  next: () => void,
  tell?: () => void,
): () => void {
  const signAnew = useSignAnew(navigation, contractType);
  const { send: remove } = useSend({
    send: async () => {
      await stillAs(
        record,
        () => queryElecContract(lqContractId),
        signersOf,
        (now) => `${signersOf(now).join('和')}刚刚已签署合同，请核对`,
      );
      await deleteElecContract(lqContractId, contractId);
    },
    loading: '删除合同...',
    done: '合同已删除',
    next,
    tell,
  });

  return () =>
    componentTool.showSelectMenu({
      offsetX: 50,
      offsetY: 30,
      addWidth: 40,
      menuItems: [
        {
          text: '删除',
          onClick: () =>
            confirm(
              '此操作仅做合同的删除，并非撤销合同或合同失效，删除后将不可恢复，是否删除？',
              '确定',
              remove,
            ),
        },
        {
          text: '重新签署',
          onClick: () =>
            confirm(
              '将使用本合同新创建一份合同进行签署，是否确认重新签署？',
              '确认重新签署',
              () => void signAnew(lqContractId),
            ),
        },
      ],
    });
}
