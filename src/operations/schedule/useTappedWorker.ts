import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLatest } from '../../kit/useLatest';
import { useLoad } from '../../kit/loading/useLoad';
import type { AuntRecord } from '../../shared/worker/records';
import { queryAunt, queryEntries } from './api';
import type { ScheduleEntry, ScheduleRow } from './records';
import type { BoardMonth } from './scheduleBars';

const none: ScheduleEntry[] = [];

/** The worker whose timeline was tapped last, with her bookings. */
export function useTappedWorker({ year, month }: BoardMonth) {
  const [tapped, setTapped] = useState<ScheduleRow>();
  const [isOpen, setOpen] = useState(false);
  const close = useCallback(() => setOpen(false), []);
  const auntId = tapped?.auntId ?? undefined;
  // A closed card is read again when it is opened.
  const once = !isOpen;
  const loads = [
    useLoad(queryAunt, auntId && [auntId], { quiet: true, once }),
    useLoad(queryEntries, auntId && [{ year, month, auntId }], { loading: '读取中...', once }),
  ] as const;
  const resume = loads[0].value;
  const entries = loads[1].value;
  // Who has left before the bookings came wants the card no more; an open one waits with the board.
  const giveUp = useLatest(() => !entries && close());
  useFocusEffect(useCallback(() => () => void giveUp(), [giveUp]));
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
    tap: useLatest((row: ScheduleRow) => {
      // What was booked since the last tap belongs to the answer.
      if (row.auntId === auntId) loads.forEach(({ load }) => load());
      setTapped(row);
      setOpen(true);
    }),
    close,
  };
}
