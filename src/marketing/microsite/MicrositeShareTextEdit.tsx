import { useState } from 'react';
import { View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { MessageTips } from '../../services/MessageTips';
import { goBack, type ScreenProps } from '../../services/navigation';

const LONGEST = 200;

/** The text that goes along with a share of the site. */
export function MicrositeShareTextEdit({
  navigation,
  route,
}: ScreenProps<'MicrositeShareTextEdit'>) {
  const { shareText = '', callBack } = route.params;
  const [text, setText] = useState(shareText.slice(0, LONGEST));
  useAskToLeave(navigation, { text });
  function submit() {
    if (!text) return MessageTips.showTips('分享文案不能为空！');
    if (!navigation.isFocused()) return;
    callBack?.(text);
    goBack(navigation);
  }
  return (
    <FormPage footer={<PublicPageBtn btnConfig={[{ text: '提交', click: submit }]} />}>
      <View style={{ marginTop: viewStyle.space.block }}>
        <NotesRow
          label="分享文案"
          placeholder="请填写分享文案"
          maxLength={LONGEST}
          value={text}
          onChange={setText}
          height={200}
        />
      </View>
    </FormPage>
  );
}
