import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChooseRow } from '../../kit/form/rows';
import { hostDraws } from '../../kit/hostDraws';
import { SelectTimeRange } from '../../kit/pickers/SelectTimeRange';
import type { DateMode } from '../../kit/pickers/wheel/dateColumns';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/values/dates';
import { ChoosePickerType } from '../../services/enums';
import { hostVersions } from '../../services/nativeAPI/hostVersions';
import { component } from '../../kit/pickers/component';
import { isInOrder } from '../../kit/pickers/isInOrder';
import { monthOf, toMonthText, type CareerDraft } from './careerEntry';

type Period = Pick<CareerDraft, 'start' | 'end'>;

interface CareerPeriodProps extends Period {
  onChange: (period: Period) => void;
}

/** The host's own way to say which wheels it shows: year and month. */
const YEAR_AND_MONTH = '1-1-0-0-0-0' as DateMode;

/** Where the wheels begin: at the present month for no text, and for words such as "至今". */
const monthAt = (text: string) => dayjs(monthOf(text)).format('YYYY-MM');

const wheelsAt = (text: string) => ({
  mode: YEAR_AND_MONTH,
  format: 'YYYY-MM',
  value: `${monthAt(text)}-01`,
});

/** The button beside the wheels, which keeps or chooses an end that is no month. */
const endInWords = (end: string) => (end && monthOf(end) === undefined ? end : '至今');

/** A month that was not turned stays as it came, which may be with the user's own words behind it. */
function taken(held: string, chosen?: string): string {
  const month = toMonthText(chosen ?? '');
  return !month || month === toMonthText(held) ? held : month;
}

/** The row that shows and chooses the first and the last month of an entry. */
export function CareerPeriod({ start, end, onChange }: CareerPeriodProps) {
  const [isChoosing, setChoosing] = useState(false);

  function take(first?: string, last?: string) {
    const chosen = { start: taken(start, first), end: taken(end, last) };
    if (isInOrder(monthOf(chosen.start), monthOf(chosen.end))) onChange(chosen);
  }

  function choose() {
    if (!hostDraws(hostVersions.showChoosePicker.twoMonths)) {
      setChoosing(true);
      return;
    }
    component.showChoosePicker(
      ChoosePickerType.DATE,
      {
        ...wheelsAt(start),
        titleBtnValue: endInWords(end),
        doubleTime: true,
        doubleTimeConfig: wheelsAt(end),
      },
      [],
      (answer?: { startTime?: string; endTime?: string }) => {
        if (answer) take(answer.startTime, answer.endTime);
      },
    );
  }

  return (
    <>
      <ChooseRow label="起始时间" onPress={choose}>
        <Text numberOfLines={1} style={styles.period}>
          <Text style={!start && styles.hint}>{start || '开始时间'}</Text>
          {' 至 '}
          <Text style={!end && styles.hint}>{end || '结束时间'}</Text>
        </Text>
      </ChooseRow>
      <SelectTimeRange
        visiable={isChoosing}
        type="YM"
        timeRange={{ startValue: monthAt(start), endValue: monthAt(end) }}
        titleBtnValue={endInWords(end)}
        onSelect={(chosen) => {
          setChoosing(false);
          take(chosen.start, chosen.end);
        }}
        onClose={() => setChoosing(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  period: { ...viewStyle.text.row, flexShrink: 1 },
  hint: { color: viewStyle.grey.hint },
});
