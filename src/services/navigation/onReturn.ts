import { AppState } from 'react-native';
import { presentLogin } from '../login/session';

/**
 * Runs at each return of the user from another app, while he is signed in. Gives what ends that. An
 * iPhone is inactive and active again also when he has only looked at his notifications.
 */
export function onReturn(step: () => void): () => void {
  const login = presentLogin();
  let isAway = false;
  const listener = AppState.addEventListener('change', (state) => {
    if (state === 'background') isAway = true;
    if (state !== 'active' || !isAway) return;
    isAway = false;
    if (login === presentLogin()) step();
    else listener.remove();
  });
  return () => listener.remove();
}
