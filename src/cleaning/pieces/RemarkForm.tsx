import { useState } from 'react';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { leaveWhenShown, type Navigation } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import { BottomConfirmBar } from './BottomConfirmBar';

interface RemarkFormProps {
  navigation: Navigation;
  title: string;
  placeholder: string;
  remark?: string;
  save: (remark: string) => Promise<unknown>;
}

const READING_TIME = 1500;

/** A screen that edits one remark. */
export function RemarkForm(props: RemarkFormProps) {
  const { navigation, title, placeholder, remark = '', save } = props;
  const [text, setText] = useState(remark);
  useAskToLeave(navigation, { text });
  const { send } = useSend(
    () => save(text),
    { done: '设置成功' },
    () => leaveWhenShown(navigation, READING_TIME),
  );
  return (
    <FormPage footer={<BottomConfirmBar onPress={() => void send()} />}>
      <FormRows>
        <NotesRow
          label={title}
          placeholder={placeholder}
          maxLength={200}
          value={text}
          onChange={setText}
        />
      </FormRows>
    </FormPage>
  );
}
