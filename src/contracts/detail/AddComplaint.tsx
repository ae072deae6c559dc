/*
 * Lets the user file a complaint about the contract whose id came with the route. The reasons are
 * loaded as labels and offered as chips; the chosen one and the remark live in the form's values.
 * The button at the foot calls `submit`, which checks through `refusal` and sends through
 * `addComplaint`.
 */
import { StyleSheet, View } from 'react-native';
import { LabelType, queryLabels } from '../../shared/labels/api';
import { FormPage } from '../../kit/form/FormPage';
import { ChipsRow, NotesRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { Loaded } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { bottomSafeHeight } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import type { ScreenProps } from '../../services/navigation/navigation';
import { addComplaint } from '../api';
import { BigBlueButton } from '../signing/BigBlueButton';

/**
 * Goes out as `bizType`, and tells the back end that `bizNo` is the id of a contract.
 */
const A_CONTRACT = 1;
const { main, white } = viewStyle.font.color;

/** Files a complaint about a contract. */
export function AddComplaint({ navigation, route }: ScreenProps<'AddComplaint'>) {
  const reasons = useLoad(queryLabels, [LabelType.complaint]);
  useNavigatorBgColor(navigation, main, white);
  // The keys of `start` are also the names of the fields sent, since `send` spreads the values
  // into the body.
  const { values, enter, submit } = useForm(navigation, {
    start: { reason: '', remark: '' },
    // A returned text refuses the form and `undefined` lets it pass. Only the reason is required;
    // the remark may stay empty.
    refusal: ({ reason }) => (reason ? undefined : '请点击选择投诉原因'),
    send: (complaint) =>
      addComplaint({ bizNo: route.params.id, bizType: A_CONTRACT, ...complaint }),
    loading: '保存中....',
    done: '投诉成功',
  });

  // A chip's text is its value, so the complaint carries the label's `content` and not an id.
  return (
    <FormPage style={styles.page} footer={<BigBlueButton style={styles.button} onPress={submit} />}>
      <Text style={[viewStyle.text.note, styles.caption]}>投诉原因</Text>
      <View style={styles.reasons}>
        <Loaded from={reasons} isEmpty={(labels) => !labels.length} emptyText="暂无投诉原因">
          {(labels) => (
            <ChipsRow
              columns={2}
              options={labels.map(({ content }) => content)}
              value={values.reason}
              onChange={(reason) => enter({ reason })}
            />
          )}
        </Loaded>
      </View>
      <NotesRow
        value={values.remark}
        placeholder="备注一下吧..."
        maxLength={1000}
        onChange={(remark) => enter({ remark })}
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
