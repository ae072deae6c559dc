import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { Card, CardTitle } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { Loaded } from '../../kit/loading/Loaded';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { useForm } from '../../kit/form/useForm';
import { queryInterview, saveInterview } from './api';
import type { ChosenAunt } from '../../shared/worker/records';

const NOBODY = '去录入';

/** Who has met in a remote interview, and which customer and worker it was about. */
export function VideoInterviewRecordInfo({
  navigation,
  route,
}: ScreenProps<'VideoInterviewRecordInfo'>) {
  const { id, callBack } = route.params;
  const interview = useLoad(queryInterview, [id], { loading: '' });
  const { customerId, customerName, auntId, auntName, remark } = interview.value ?? {};
  const {
    values: party,
    enter,
    submit,
  } = useForm(navigation, {
    start: { customerId, customerName, auntId, auntName },
    record: interview,
    labels: { customerName: '客户', auntName: '家政员' },
    send: (chosen) => saveInterview({ ...chosen, id, remark: remark ?? '' }),
    loading: '保存中...',
    done: '保存成功',
    tell: () => callBack?.(true),
  });
  const chooseCustomer = () =>
    pageTool.navigate(navigation, 'ChooseClue', {
      title: '选择客户',
      callback: (clue) => enter({ customerId: clue.id, customerName: clue.customerName }),
    });
  const chooseWorker = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      auntList: party.auntId ? [{ auntId: party.auntId }] : [],
      contain: false,
      callBack: ([aunt]: ChosenAunt[]) =>
        aunt && enter({ auntId: aunt.auntId, auntName: aunt.name }),
    });

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={interview}>
        {({ addUserName, addTime, actorList }) => (
          <ScrollView contentContainerStyle={styles.content} keyboardDismissMode="on-drag">
            <Card>
              <Text style={text.title}>{addUserName}</Text>
              <Text style={styles.time}>{addTime ? timeTool.YYYY_MM_DD_HH_mm(addTime) : ''}</Text>
              <Line />
              <View style={styles.parties}>
                <PartyView label="客户" name={party.customerName} onPress={chooseCustomer} />
                <PartyView label="家政员" name={party.auntName} onPress={chooseWorker} />
              </View>
            </Card>
            <Card>
              <CardTitle text="面试房间人员信息" />
              {(actorList ?? []).map(({ portrait, nickName }, index) => (
                <View key={index} style={styles.person}>
                  <Image
                    source={{ uri: portrait || viewStyle.defaultHeader.defaultCustomer }}
                    style={styles.photo}
                  />
                  <Text numberOfLines={1} style={styles.name}>
                    {nickName}
                  </Text>
                </View>
              ))}
            </Card>
            <SubmitButton title="保存" style={styles.save} onPress={submit} />
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
}

interface PartyViewProps {
  label: string;
  name?: string | null;
  onPress: () => void;
}

const PartyView = ({ label, name, onPress }: PartyViewProps) => (
  <View style={styles.party}>
    <Text numberOfLines={2} style={text.body}>
      {label}:{name || NOBODY}
    </Text>
    <Button outlined title={name ? '修改' : '添加'} style={styles.change} onPress={onPress} />
  </View>
);

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide },
  time: { ...text.hint, marginBottom: space.edge },
  parties: { flexDirection: 'row', columnGap: space.edge, marginTop: space.edge },
  party: { flex: 1, alignItems: 'center', justifyContent: 'space-between', rowGap: space.gap },
  change: { minWidth: 76, width: 76 },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    paddingVertical: space.line,
  },
  photo: { width: 48, height: 48, borderRadius: 24 },
  name: { ...text.body, flex: 1 },
  save: { marginTop: space.wide, marginHorizontal: space.edge },
});
