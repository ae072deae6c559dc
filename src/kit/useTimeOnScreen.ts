import { useEffect } from 'react';
import { umeng } from '../services/nativeAPI/umeng';

/** Reports at the end for how many seconds the screen was open. */
export function useTimeOnScreen(event: string): void {
  useEffect(() => {
    const opened = Date.now();
    return () => umeng.onEventWithMap(event, { duration: (Date.now() - opened) / 1000 });
  }, [event]);
}
