import { useEffect } from 'react';
import { umeng } from '../../services/nativeAPI/umeng';
import { useLatest } from '../useLatest';

/** Reports at the end for how many seconds the screen was open, in the fields that the event has. */
export function useTimeOnScreen(
  event: string,
  fieldsOf: (seconds: number) => object = (duration) => ({ duration }),
): void {
  const fields = useLatest(fieldsOf);
  useEffect(() => {
    const opened = Date.now();
    return () => umeng.onEventWithMap(event, fields((Date.now() - opened) / 1000));
  }, [event, fields]);
}

/** For events that count whole seconds. */
export const wholeSeconds = (seconds: number) => ({ duration: Math.floor(seconds) });
