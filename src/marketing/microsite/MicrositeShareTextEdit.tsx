import { View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';

const LONGEST = 200;

/** The text that goes along with a share of the site. */
export function MicrositeShareTextEdit({
  navigation,
  route,
}: ScreenProps<'MicrositeShareTextEdit'>) {
  const { shareText = '', callBack } = route.params;
  const { values, enter, submit } = useForm(navigation, {
    start: { text: shareText },
    refusal: ({ text }) => (text ? undefined : '分享文案不能为空！'),
    tell: ({ text }) => callBack?.(text),
  });
  return (
    <FormPage footer={<PublicPageBtn btnConfig={[{ text: '提交', click: submit }]} />}>
      <View style={{ marginTop: viewStyle.space.block }}>
        <NotesRow
          label="分享文案"
          placeholder="请填写分享文案"
          maxLength={LONGEST}
          value={values.text}
          onChange={(text) => enter({ text })}
          height={200}
        />
      </View>
    </FormPage>
  );
}
