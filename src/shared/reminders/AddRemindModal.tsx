import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { AddRemindForm, type AddRemindFormProps } from './AddRemindForm';

export interface AddRemindModalProps extends Pick<AddRemindFormProps, 'clueDetail' | 'callback'> {
  visible: boolean;
  close: () => void;
}

/** The reminder form in a sheet. Its owner hides it; each opening begins a new form. */
export const AddRemindModal = ({ visible, close, ...form }: AddRemindModalProps) =>
  visible && (
    <AddRemindForm
      {...form}
      close={close}
      requestPage="remind"
      frame={(body, isBegun) => (
        <EntrySheet visible isBegun={isBegun} onClose={close}>
          {body}
        </EntrySheet>
      )}
    />
  );
