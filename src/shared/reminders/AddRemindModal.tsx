import { useState } from 'react';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { AddRemindForm, type AddRemindFormProps } from './AddRemindForm';

export interface AddRemindModalProps extends Pick<AddRemindFormProps, 'clueDetail' | 'callback'> {
  visible: boolean;
  close: () => void;
}

/** The reminder form in a sheet. Its owner hides it; each opening begins a new form. */
export function AddRemindModal({ visible, close, ...form }: AddRemindModalProps) {
  const [isBegun, setBegun] = useState(false);
  if (isBegun && !visible) setBegun(false);
  return (
    visible && (
      <AddRemindForm
        {...form}
        close={close}
        onBegun={() => setBegun(true)}
        requestPage="remind"
        frame={(body) => (
          <EntrySheet visible isBegun={isBegun} onClose={close}>
            {body}
          </EntrySheet>
        )}
      />
    )
  );
}
