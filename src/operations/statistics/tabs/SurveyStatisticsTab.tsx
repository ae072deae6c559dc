/*
 * Shows what each employee did in a chosen period, below a switch for a daily message. Most chips
 * set the period at once, while the last one opens a range picker whose callback sets it. Each new
 * choice, and each change of today, loads the survey again, and the rows go on to the table. The
 * switch is stored by a request of its own and written back into the employee load that comes in
 * through `known`.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SwitchBtn } from '../../../kit/buttons/SwitchBtn';
import { ChipsRow } from '../../../kit/form/rows';
import { Loaded } from '../../../kit/loading/Loaded';
import { DateRangeModal } from '../../../kit/pickers/DateRangeModal';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { useToday } from '../../../kit/time/useToday';
import { MessageTips } from '../../../services/feedback/MessageTips';
import type { Navigation } from '../../../services/navigation/navigation';
import { useSend } from '../../../kit/sending/useSend';
import { querySurvey, savePushToggle } from '../api';
import { ALL_TIME, periodBetween, periodsAt, type Period } from '../../../services/values/periods';
import type { Known } from '../filters/useFilters';
import { SurveyStatisticsTable } from './SurveyStatisticsTable';

/**
 * Apart from 'all' and 'other', each value is also a key into what periodsAt returns. A new chip
 * needs a period of that name there or a case of its own in periodOf.
 */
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

/**
 * Replaced as a whole on each choice. A plain chip sets an object without dates, which also
 * removes the line of dates below the chips.
 */
interface Chosen {
  chip: (typeof chips)[number]['value'];
  /** Dates of the user's own. */
  start?: string;
  end?: string;
}

function periodOf({ chip, start = '', end = '' }: Chosen): Period {
  if (chip === 'all') return ALL_TIME;
  return chip === 'other' ? periodBetween(start, end) : periodsAt()[chip];
}

interface SurveyStatisticsTabProps {
  known: Known;
  navigation: Navigation;
}

/** What each employee did in a period. */
export function SurveyStatisticsTab({ known, navigation }: SurveyStatisticsTabProps) {
  const today = useToday(navigation);
  const [chosen, setChosen] = useState<Chosen>({ chip: 'today' });
  const { chip, start, end } = chosen;
  // Tapping the chip for other dates only opens the picker; the marked chip and the figures stay
  // as they are until `take` accepts a range.
  const [isRangeOpen, setRangeOpen] = useState(false);
  // The function does not use `today`, but as a dependency it makes the load run again when the
  // day changes. periodOf then calls periodsAt anew, so that "today" does not keep meaning
  // yesterday.
  const survey = useLoad(() => querySurvey(periodOf(chosen)), [chosen, today], {
    onlyAfterChange: true,
    choice: chosen,
  });

  // Takes the two dates from the picker. A start without an end is refused with a tip and leaves
  // the earlier choice standing; other pairs switch to the chip 'other', even two empty texts, for
  // which no dates are shown.
  function take(first: string, last: string) {
    if (first && !last) MessageTips.showTips('结束时间不能早于开始时间');
    else setChosen({ chip: 'other', start: first, end: last });
  }

  return (
    <View style={viewStyle.style.page}>
      <PushSwitch employee={known.employee} />
      <View style={styles.chips}>
        <ChipsRow
          options={chips}
          value={chip}
          hasTick={false}
          onChange={(next) => (next === 'other' ? setRangeOpen(true) : setChosen({ chip: next }))}
        />
        {!!end && <Text style={styles.dates}>{`${start}至${end}`}</Text>}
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
  const isNarrow = useWindowDimensions().width < 360;
  const { send } = useSend({
    send: savePushToggle,
    done: '操作成功！',
    stays: true,
    next: (_, isOn) => {
      // Patches the known record with what was sent, so that the switch need not wait for the
      // reload that follows. Without a record there is nothing to patch, and only the reload runs.
      const { value } = employee;
      if (value) employee.setValue({ ...value, pushStatisticsToggle: isOn ? 1 : 0 });
      employee.load();
    },
  });
  // A tap not yet settled wins over the record. The record's toggle goes through Number first,
  // because the text '0' would count as true by itself.
  return (
    <SwitchBtn
      title="每天晚上8点给我推送业务统计的消息通知"
      // In one line on the narrowest phones too.
      titleStyle={isNarrow ? text.note : text.body}
      switchStatus={wanted ?? !!Number(employee.value?.pushStatisticsToggle ?? 0)}
      switch={async (isOn) => {
        setWanted(isOn);
        await send(isOn);
        // Hands the switch back to the employee record. Cleared before the request has ended, it
        // would jump back to the stored position in the meantime.
        setWanted(undefined);
      }}
    />
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  chips: { marginVertical: space.block },
  dates: { ...text.note, marginTop: space.block, paddingHorizontal: space.edge },
});
