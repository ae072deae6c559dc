import { useEffect } from 'react';
import { dayjs } from '../../services/values/dates';
import { useLatest } from '../useLatest';

/**
 * Drops a time that was chosen when an entry was open before, and has passed since: the entry
 * keeps what it holds for days.
 */
export function usePassedTime(time: string | undefined, drop: () => void): void {
  const look = useLatest(() => {
    if (time && dayjs(time).isBefore(dayjs())) drop();
  });
  useEffect(look, [look]);
}
