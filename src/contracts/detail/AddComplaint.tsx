import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelType, queryLabels } from '../../shared/labels/api';
import { FormPage } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { SelectBoxFormLine } from '../../kit/form/items/SelectBoxFormLine';
import { Loaded } from '../../kit/Loaded';
import { Text } from '../../look/primitives';
import { bottomSafeHeight } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useLoad } from '../../kit/useLoad';
import { useNavigatorBgColor } from '../../kit/useNavigatorBgColor';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { given } from '../../services/request/envelope';
import { useSend } from '../../kit/useSend';
import { addComplaint } from '../api';
import { BigBlueButton } from '../signing/BigBlueButton';

const A_CONTRACT = 1;
const { main, white } = viewStyle.font.color;
const nothing = { reason: '', remark: '' };
const queryReasons = () => queryLabels(LabelType.complaint);

/** Files a complaint about a contract. */
export function AddComplaint({ navigation, route }: ScreenProps<'AddComplaint'>) {
  const reasons = useLoad(queryReasons);
  const [complaint, setComplaint] = useState(nothing);
  const { reason, remark } = complaint;
  useNavigatorBgColor(navigation, main, white);
  useAskToLeave(navigation, complaint);

  const { send } = useSend(
    async () =>
      given(await addComplaint({ bizNo: route.params.id, bizType: A_CONTRACT, reason, remark })),
    { loading: '保存中....', done: '投诉成功' },
    () => leaveWhenShown(navigation),
  );
  function confirm() {
    if (reason) void send();
    else MessageTips.showTips('请点击选择投诉原因');
  }

  return (
    <FormPage
      style={styles.page}
      footer={<BigBlueButton style={styles.button} onPress={confirm} />}
    >
      <Text style={[viewStyle.text.note, styles.caption]}>投诉原因</Text>
      <View style={styles.reasons}>
        <Loaded from={reasons} emptyText="暂无投诉原因">
          {(labels) => (
            <SelectBoxFormLine
              dataSource={labels.map(({ content }) => ({ text: content, value: content }))}
              value={reason}
              lineLimitSize={2}
              onSelect={({ value }) => setComplaint({ remark, reason: value })}
            />
          )}
        </Loaded>
      </View>
      <NotesRow
        value={remark}
        placeholder="备注一下吧..."
        maxLength={1000}
        onChange={(text) => setComplaint({ reason, remark: text })}
      />
    </FormPage>
  );
}

const { space, background } = viewStyle;

const styles = StyleSheet.create({
  page: { backgroundColor: background.white },
  caption: { marginTop: space.edge, paddingHorizontal: space.edge },
  reasons: { minHeight: 120 },
  button: { marginHorizontal: space.edge, marginBottom: space.edge + bottomSafeHeight },
});
