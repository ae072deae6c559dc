import { ConfirmDialog } from '../../kit/dialogs/ConfirmDialog';

interface LawyerCallConfirmModalProps {
  selfPhone?: string | null;
  visible: boolean;
  onConfirm: (phone?: string | null) => void;
  onCancel: () => void;
}

/** Asks before a consultation is used. */
export const LawyerCallConfirmModal = ({
  selfPhone,
  visible,
  onConfirm,
  onCancel,
}: LawyerCallConfirmModalProps) => (
  <ConfirmDialog
    ignoresBackKey
    visible={visible}
    msg="点击确认拨打，系统会自动向律师拨打虚拟电话，确定这样做吗？"
    onCancel={onCancel}
    onSubmit={() => onConfirm(selfPhone)}
  />
);
