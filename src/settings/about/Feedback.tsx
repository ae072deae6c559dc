import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { sendFeedback } from '../api';

/** Tells the makers of the app what users wish for. */
export function Feedback({ navigation }: ScreenProps<'Feedback'>) {
  const { values, enter, submit } = useForm(navigation, {
    start: { content: '' },
    refusal: ({ content }) => (content ? undefined : '意见反馈不能为空！'),
    send: ({ content }) => sendFeedback(content),
    done: '操作成功！',
    pause: 0,
  });
  return (
    <FormPage>
      <View style={styles.block}>
        <NotesRow
          label="反馈"
          placeholder="请填写反馈意见(必填)"
          maxLength={200}
          value={values.content}
          onChange={(content) => enter({ content })}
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
