import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { useLoad } from '../../kit/useLoad';
import type { AuntRecord } from '../../shared/worker/records';
import { queryAunt, queryEntries } from './api';
import type { ScheduleEntry, ScheduleRow } from './records';
import type { BoardMonth } from './scheduleBars';

const inSilence = { failed: '' };
const covering = { loading: '读取中...' };
const none: ScheduleEntry[] = [];

/** The worker whose timeline was tapped last, with her bookings. */
export function useTappedWorker({ year, month }: BoardMonth) {
  const [tapped, setTapped] = useState<ScheduleRow>();
  const [isOpen, setOpen] = useState(false);
  const close = useCallback(() => setOpen(false), []);
  // Bookings that come late must not open the card over another screen.
  useFocusEffect(useCallback(() => close, [close]));
  const auntId = tapped?.auntId ?? undefined;
  // Made anew at each tap: what was booked meanwhile belongs to the answer.
  const asks = useMemo(
    () =>
      tapped && auntId !== undefined
        ? {
            aunt: () => queryAunt(auntId),
            entries: () => queryEntries({ year, month, auntId }),
          }
        : undefined,
    [tapped, auntId, year, month],
  );
  const resume = useLoad(asks?.aunt, inSilence).value;
  const entries = useLoad(asks?.entries, covering).value;
  // Until the résumé comes, and without it, the board's own row tells who it is.
  const aunt: AuntRecord = {
    identity: { name: tapped?.auntName ?? '' },
    ...resume,
    id: resume?.id ?? auntId,
  };
  return {
    tapped,
    aunt,
    entries: entries ?? none,
    isShown: isOpen && !!entries,
    tap: useCallback((row: ScheduleRow) => {
      setTapped({ ...row });
      setOpen(true);
    }, []),
    close,
  };
}
