import { AppState } from 'react-native';
import { dayjs, daysAhead } from '../../services/values/dates';
import { refetchAll, retryFailed } from '../../services/request/changes';

/** Milliseconds in other apps after which what was read before is asked again. */
const LONG = 3 * 60_000;

/** Milliseconds after a return in which a phone tells of the connections that it has cut. */
const CUT = 1000;

/**
 * Asks again after a longer absence: colleagues have gone on working. After a short one only what
 * has failed: an iPhone cuts the connections of an app that was left, and lets none through until
 * the user has allowed them. On a new day it asks again in any case: what was "明天" is today.
 * Gives back the operation that ends it.
 */
export function refetchWhenOld(): () => void {
  let leftAt: number | undefined;
  let midnight: ReturnType<typeof setTimeout>;
  function awaitMidnight() {
    // A second late, so that an early timer does not find the old day.
    const left = dayjs().endOf('day').add(1, 'second').diff(dayjs());
    midnight = setTimeout(() => {
      refetchAll();
      awaitMidnight();
    }, left);
  }
  awaitMidnight();
  const listener = AppState.addEventListener('change', (state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      // The timers of a sleeping phone stand still.
      clearTimeout(midnight);
      return;
    }
    if (leftAt === undefined) return;
    if (Date.now() - leftAt >= LONG || daysAhead(leftAt)) refetchAll();
    else setTimeout(retryFailed, CUT);
    leftAt = undefined;
    awaitMidnight();
  });
  return () => {
    clearTimeout(midnight);
    listener.remove();
  };
}
