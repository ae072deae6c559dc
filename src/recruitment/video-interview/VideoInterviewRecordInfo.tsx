import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { Card, CardTitle } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { Loaded } from '../../kit/Loaded';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { useSend } from '../../kit/useSend';
import { queryInterview, saveInterview, type VideoInterviewRecord } from './api';
import type { ChosenAunt } from '../../shared/worker/records';

type Party = Pick<VideoInterviewRecord, 'customerId' | 'customerName' | 'auntId' | 'auntName'>;

const NOBODY = '去录入';
/** How long "保存成功" is read. */
const READING = 1000;

/** Who has met in a remote interview, and which customer and worker it was about. */
export function VideoInterviewRecordInfo(props: ScreenProps<'VideoInterviewRecordInfo'>) {
  const { id } = props.route.params;
  const interview = useLoad(queryInterview, [id], { loading: '' });
  return (
    <View style={viewStyle.style.page}>
      <Loaded from={interview}>{(record) => <RecordForm {...props} record={record} />}</Loaded>
    </View>
  );
}

function RecordForm({
  navigation,
  route,
  record,
}: ScreenProps<'VideoInterviewRecordInfo'> & { record: VideoInterviewRecord }) {
  const { id, callBack } = route.params;
  const { customerId, customerName, auntId, auntName, addTime, actorList } = record;
  const [party, setParty] = useState<Party>({ customerId, customerName, auntId, auntName });

  const { send: save } = useSend(
    () => saveInterview({ ...party, id, remark: record.remark ?? '' }),
    { loading: '保存中...', done: '保存成功' },
    () => {
      leaveWhenShown(navigation, READING);
      setTimeout(() => callBack?.(true), READING);
    },
  );
  const chooseCustomer = () =>
    pageTool.navigate(navigation, 'ChooseClue', {
      title: '选择客户',
      callback: (clue) =>
        setParty((held) => ({
          ...held,
          customerId: clue.id,
          customerName: clue.customerName,
        })),
    });
  const chooseWorker = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      auntList: party.auntId ? [{ auntId: party.auntId }] : [],
      contain: false,
      callBack: ([aunt]: ChosenAunt[]) =>
        aunt && setParty((held) => ({ ...held, auntId: aunt.auntId, auntName: aunt.name })),
    });

  return (
    <ScrollView contentContainerStyle={styles.content} keyboardDismissMode="on-drag">
      <Card>
        <Text style={text.title}>{record.addUserName}</Text>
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
      <SubmitButton title="保存" style={styles.save} onPress={() => void save()} />
    </ScrollView>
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
