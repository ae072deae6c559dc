import { StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { NoDataView } from '../../kit/list/NoDataView';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { timeTool } from '../../services/publicTool/timeTool';
import { queryBatch, querySendRecords } from './api';
import { PersonName } from './PersonName';
import type { SmsSendRecord } from './records';
import { SmsAvatar } from './SmsAvatar';

/** One campaign and what has become of each of its messages. */
export function SmsDetail({ route }: ScreenProps<'SmsDetail'>) {
  const { flowId } = route.params;
  const batch = useLoad(queryBatch, [flowId], { loading: '' });
  const pages = usePages({ sendId: flowId }, querySendRecords);
  const refresh = () => {
    loadMissing(batch);
    pages.refresh();
  };
  return (
    <PagedRows
      pages={pages}
      onRefresh={refresh}
      style={viewStyle.style.page}
      header={
        <View style={styles.head}>
          <Text style={styles.title}>发送内容：</Text>
          <Line />
          <Text style={styles.text}>{batch.value?.msg}</Text>
          <View style={styles.band} />
          <Text style={styles.title}>
            发送人员名单：
            <Text style={styles.number}>{`（共${batch.value?.receiverNum ?? '--'}人）`}</Text>
          </Text>
          <Line />
        </View>
      }
      empty={<NoDataView content="暂无历史记录" />}
      renderItem={(record) => <SmsSendRecordCell item={record} />}
    />
  );
}

const states: Record<string, { text: string; color: string } | undefined> = {
  0: { text: '待发送', color: viewStyle.font.color.yellow1 },
  1: { text: '已发送', color: viewStyle.font.color.main },
};
const failed = { text: '失败', color: viewStyle.colours.alarm };

function SmsSendRecordCell({ item }: { item: SmsSendRecord }) {
  const { name, phone, headImgUrl, state, delayTime, sendTime } = item;
  const isWaiting = Number(state) === 0;
  const outcome = states[String(state)] ?? failed;
  return (
    <View style={styles.row}>
      <SmsAvatar uri={headImgUrl} />
      <View style={styles.texts}>
        <PersonName name={name} phone={phone} style={text.row} />
        <Text style={text.hint}>
          {`发送时间：${timeTool.YYYY_MM_DD_HH_mm_ss(isWaiting ? delayTime : sendTime)}`}
        </Text>
      </View>
      <Text style={[text.body, { color: outcome.color }]}>{outcome.text}</Text>
    </View>
  );
}

const { text, space, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  head: { backgroundColor: background.white },
  title: { ...text.title, padding: space.edge },
  text: { ...text.body, padding: space.edge },
  band: { height: 12, backgroundColor: grey.page },
  number: { color: font.color.main },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 80,
    paddingHorizontal: space.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
    backgroundColor: background.white,
  },
  texts: { flex: 1, marginHorizontal: space.edge, rowGap: space.line },
});
