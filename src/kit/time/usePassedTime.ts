import { useEffect } from 'react';
import { onReturn } from '../../services/navigation/onReturn';
import { dayjs } from '../../services/values/dates';
import { useLatest } from '../useLatest';

/**
 * Drops a time that was chosen and has passed since: an entry keeps what it holds for days, closed
 * or under another app.
 */
export function usePassedTime(time: string | undefined, drop: () => void): void {
  const look = useLatest(() => {
    if (time && dayjs(time).isBefore(dayjs())) drop();
  });
  useEffect(() => {
    look();
    return onReturn(look);
  }, [look]);
}
