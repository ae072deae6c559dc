/*
 * Shows a month and, below it, who signed in on the chosen day. The day is the one shared state:
 * the calendar sets it, and the request takes it as its argument.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { timeTool } from '../../services/publicTool/timeTool';
import { querySignIns } from './api';
import { MonthCalendar } from './MonthCalendar';
import { SignRecordList } from './SignRecordList';

/** Who has signed in on any day. */
export function SignCalendar({ route }: ScreenProps<'SignCalendar'>) {
  // Read once, when the screen mounts; today stands in for a missing or empty date.
  const [day, setDay] = useState(() => route.params.initDate || timeTool.YYYY_MM_DD(Date.now()));
  const records = useLoad(querySignIns, [day]);
  return (
    <ScrollView style={viewStyle.style.page}>
      <MonthCalendar selectedDate={day} dateChanged={setDay} />
      <SignRecordList hidHeader records={records} toDate={day} />
    </ScrollView>
  );
}
