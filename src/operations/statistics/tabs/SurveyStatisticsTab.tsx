import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwitchBtn } from '../../../kit/buttons/SwitchBtn';
import { ChipsRow } from '../../../kit/form/rows';
import { Loaded } from '../../../kit/Loaded';
import { DateRangeModal } from '../../../kit/pickers/DateRangeModal';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/useLoad';
import { MessageTips } from '../../../services/MessageTips';
import { useSend } from '../../../kit/useSend';
import { querySurvey, savePushToggle } from '../api';
import { isSameRecord } from '../../../services/isSameRecord';
import { ALL_TIME, periodBetween, periodsAt, type Period } from '../../../services/periods';
import type { Known } from '../filters/useFilters';
import { SurveyStatisticsTable } from './SurveyStatisticsTable';

const chips = [
  { text: '今日', value: 'today' },
  { text: '昨日', value: 'yesterday' },
  { text: '本周', value: 'thisWeek' },
  { text: '上周', value: 'lastWeek' },
  { text: '本月', value: 'thisMonth' },
  { text: '上月', value: 'lastMonth' },
  { text: '全部', value: 'all' },
  { text: '其他', value: 'other' },
] as const;
type Chip = (typeof chips)[number]['value'];

/** What each employee did in a period. */
export function SurveyStatisticsTab({ known }: { known: Known }) {
  const [chip, setChip] = useState<Chip>('today');
  const [period, setPeriod] = useState<Period>(() => periodsAt().today);
  /** Of the user's own. */
  const [dates, setDates] = useState('');
  const [isRangeOpen, setRangeOpen] = useState(false);
  const survey = useLoad(querySurvey, [period]);

  /** What is chosen again is asked again. */
  function show(next: Period) {
    if (isSameRecord(next, period)) survey.load();
    else setPeriod(next);
  }
  function choose(value: Chip) {
    if (value === 'other') return setRangeOpen(true);
    setChip(value);
    setDates('');
    show(value === 'all' ? ALL_TIME : periodsAt()[value]);
  }
  function take(start: string, end: string) {
    if (start && !end) return MessageTips.showTips('结束时间不能早于开始时间');
    setChip('other');
    setDates(end && `${start}至${end}`);
    show(periodBetween(start, end));
  }

  return (
    <View style={viewStyle.style.page}>
      <PushSwitch employee={known.employee} />
      <View style={styles.chips}>
        <ChipsRow options={chips} value={chip} hasTick={false} onChange={choose} />
        {!!dates && <Text style={styles.dates}>{dates}</Text>}
      </View>
      <Loaded from={survey}>{(rows) => <SurveyStatisticsTable rows={rows} />}</Loaded>
      <DateRangeModal visible={isRangeOpen} callback={take} hide={() => setRangeOpen(false)} />
    </View>
  );
}

/** Whether the user gets the figures as a message every evening. */
function PushSwitch({ employee }: Pick<Known, 'employee'>) {
  /** What was tapped, until it is stored or refused. */
  const [wanted, setWanted] = useState<boolean>();
  const { send } = useSend(savePushToggle, { done: '操作成功！', stays: true }, (_, isOn) => {
    employee.setValue({ ...employee.value!, pushStatisticsToggle: isOn ? 1 : 0 });
    employee.load();
  });
  return (
    <SwitchBtn
      title="每天晚上8点给我推送业务统计的消息通知"
      titleStyle={styles.push}
      switchStatus={wanted ?? !!Number(employee.value?.pushStatisticsToggle ?? 0)}
      switch={async (isOn) => {
        setWanted(isOn);
        await send(isOn);
        setWanted(undefined);
      }}
    />
  );
}

const { text, space, device } = viewStyle;

const styles = StyleSheet.create({
  // In one line on the narrowest phones too.
  push: device.width < 360 ? text.note : text.body,
  chips: { marginVertical: space.block },
  dates: { ...text.note, marginTop: space.block, paddingHorizontal: space.edge },
});
