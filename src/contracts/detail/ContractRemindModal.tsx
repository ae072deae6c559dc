import type { Id } from '../../services/request/sent';

interface ContractRemindModalProps {
  visible: boolean;
  contractId: Id;
  onCancel: () => void;
}

export const ContractRemindModal = (_props: ContractRemindModalProps) => null;
