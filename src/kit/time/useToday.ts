import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import type { Navigation } from '../../services/navigation/navigation';
import { dayjs } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';

const readToday = () => timeTool.YYYY_MM_DD(Date.now());

/** Today's date. The module lives for days: it is read anew when the screen or the app comes back, and at midnight. */
export function useToday(navigation: Pick<Navigation, 'addListener'>): string {
  const [today, setToday] = useState(readToday);
  useEffect(() => {
    const read = () => setToday(readToday());
    const stop = navigation.addListener('focus', read);
    const appState = AppState.addEventListener('change', read);
    return () => {
      stop();
      appState.remove();
    };
  }, [navigation]);
  useEffect(() => {
    // A second late, so that an early timer does not find the old day.
    const midnight = dayjs().endOf('day').add(1, 'second');
    const timer = setTimeout(() => setToday(readToday()), midnight.diff(dayjs()));
    return () => clearTimeout(timer);
  }, [today]);
  return today;
}
