import { useEffect, useState } from 'react';

/**
 * The whole seconds that are left until a moment in epoch milliseconds, missing
 * before the first tick. They are counted by the clock: timers rest while the
 * app is in the background.
 */
export function useCountdown(end: number | undefined): number | undefined {
  const [seen, setSeen] = useState<{ end: number; left: number }>();
  useEffect(() => {
    if (end === undefined) return;
    const timer = setInterval(() => {
      const left = Math.max(0, Math.floor((end - Date.now()) / 1000));
      setSeen({ end, left });
      if (!left) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  return seen && seen.end === end ? seen.left : undefined;
}

/** The seconds until something may be done again, such as sending a code, and what begins them. */
export function usePause(seconds: number): [left: number, begin: () => void] {
  const [end, setEnd] = useState<number>();
  const left = useCountdown(end) ?? seconds;
  // Half a second more, so that late ticks leave out no number.
  const begin = () => setEnd(Date.now() + seconds * 1000 + 500);
  // More than all of them are left only where the phone's clock was set back.
  return [end && left <= seconds ? left : 0, begin];
}
