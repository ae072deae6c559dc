import { useState } from 'react';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import { sendFeedback } from './api';

const READING = 2000;

/** Which ranges a user would like to reach. */
export function SMSFeedback({ navigation }: ScreenProps<'SMSFeedback'>) {
  const [content, setContent] = useState('');
  useAskToLeave(navigation, { content });
  const { send } = useSend(
    () => sendFeedback(content),
    { done: '感谢你的反馈' },
    () => leaveWhenShown(navigation, READING),
  );
  const submit = () => (content ? void send() : MessageTips.showTips('请填写您想要的短信范围'));
  return (
    <FormPage footer={<PublicPageBtn btnConfig={[{ text: '提交', click: submit }]} />}>
      <NotesRow
        placeholder="您想要哪些短信范围？(必填)"
        value={content}
        maxLength={500}
        onChange={setContent}
        height={190}
      />
    </FormPage>
  );
}
