import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import { sendFeedback } from '../api';

/** Tells the makers of the app what users wish for. */
export function Feedback({ navigation }: ScreenProps<'Feedback'>) {
  const [content, setContent] = useState('');
  useAskToLeave(navigation, { content });
  const { send } = useSend(
    () => sendFeedback(content),
    { done: '操作成功！' },
    () => leaveWhenShown(navigation, 0),
  );
  const submit = () => (content ? void send() : MessageTips.showTips('意见反馈不能为空！'));
  return (
    <FormPage>
      <View style={styles.block}>
        <NotesRow
          label="反馈"
          placeholder="请填写反馈意见(必填)"
          maxLength={200}
          value={content}
          onChange={setContent}
          height={200}
        />
      </View>
      <PublicPageBtn btnConfig={[{ text: '提交', click: submit }]} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  block: { marginVertical: viewStyle.space.block },
});
