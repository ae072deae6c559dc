import { useState } from 'react';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { useLater } from '../../kit/time/useLater';
import { useLatest } from '../../kit/useLatest';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import { addContractReminder } from '../api';
import { ContractRemindForm, newRemind } from './ContractRemindForm';

interface ContractRemindModalProps {
  visible: boolean;
  contractId: Id;
  onCancel: () => void;
  /** Called after a saved reminder. */
  onOk?: () => void;
}

const CONTRACT_TAG = 1;
const CLOSING = 1000;

/** Adds a timed reminder about a contract. What was entered stays until it has been saved. */
export function ContractRemindModal(props: ContractRemindModalProps) {
  const { visible, contractId, onCancel, onOk } = props;
  const [remind, setRemind] = useState(newRemind);
  const [isSaved, setSaved] = useState(false);
  const later = useLater();

  // The user may close the panel before it closes by itself, and open it again.
  function close() {
    onCancel();
    if (!isSaved) return;
    setSaved(false);
    setRemind(newRemind);
    onOk?.();
  }
  const closeSaved = useLatest(() => isSaved && close());
  const { send } = useSend({
    send: () => addContractReminder({ tagId: CONTRACT_TAG, contractId, ...remind }),
    loading: '更新中...',
    done: '设置成功',
    what: () => ['remind', contractId],
    typed: () => remind,
    next: () => {
      setSaved(true);
      later(closeSaved, CLOSING);
    },
  });

  return (
    <EntrySheet keepsTexts isSaved={isSaved} visible={visible} onClose={close}>
      <ContractRemindForm
        remind={remind}
        change={(fields) => setRemind((held) => ({ ...held, ...fields }))}
        onCancel={close}
        onConfirm={() => void send()}
      />
    </EntrySheet>
  );
}
