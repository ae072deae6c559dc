import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import type { ScreenProps } from '../../services/navigation/navigation';
import { sendFeedback } from './api';

/** Which ranges a user would like to reach. */
export function SMSFeedback({ navigation }: ScreenProps<'SMSFeedback'>) {
  const { values, enter, submit } = useForm(navigation, {
    start: { content: '' },
    refusal: ({ content }) => (content ? undefined : '请填写您想要的短信范围'),
    send: ({ content }) => sendFeedback(content),
    done: '感谢你的反馈',
    pause: 2000,
  });
  return (
    <FormPage footer={<PublicPageBtn btnConfig={[{ text: '提交', click: submit }]} />}>
      <NotesRow
        placeholder="您想要哪些短信范围？(必填)"
        value={values.content}
        maxLength={500}
        onChange={(content) => enter({ content })}
        height={190}
      />
    </FormPage>
  );
}
