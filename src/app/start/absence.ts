import { AppState } from 'react-native';
import { refetchAll, retryFailed } from '../../services/request/changes';

/** Milliseconds in other apps after which what was read before is asked again. */
const LONG = 3 * 60_000;

/** Milliseconds after a return in which a phone tells of the connections that it has cut. */
const CUT = 1000;

/**
 * Asks again after a longer absence: colleagues have gone on working. After a short one only what
 * has failed: an iPhone cuts the connections of an app that was left, and lets none through until
 * the user has allowed them. Gives back the operation that ends it.
 */
export function refetchAfterAbsence(): () => void {
  let leftAt: number | undefined;
  const listener = AppState.addEventListener('change', (state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    if (leftAt === undefined) return;
    if (Date.now() - leftAt >= LONG) refetchAll();
    else setTimeout(retryFailed, CUT);
    leftAt = undefined;
  });
  return () => listener.remove();
}
