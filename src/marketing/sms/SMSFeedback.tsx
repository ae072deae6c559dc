import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { MultilineInputItem } from '../../kit/form/items/MultilineInputItem';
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
      <MultilineInputItem
        placeholder="您想要哪些短信范围？(必填)"
        value={content}
        maxLength={500}
        onTextChange={setContent}
        inputViewStyle={styles.box}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ box: { height: 190 } });
