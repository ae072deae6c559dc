import { AppState } from 'react-native';
import { refetchAll } from '../../services/request/changes';

/** Milliseconds in other apps after which what was read before is asked again. */
const LONG = 3 * 60_000;

/** Asks again after a longer absence: colleagues have gone on working. Gives back the operation that ends it. */
export function refetchAfterAbsence(): () => void {
  let leftAt: number | undefined;
  const listener = AppState.addEventListener('change', (state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    if (leftAt !== undefined && Date.now() - leftAt >= LONG) refetchAll();
    leftAt = undefined;
  });
  return () => listener.remove();
}
