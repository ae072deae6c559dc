import { message } from '../eventChannel';
import { unlessStale } from '../failure';
import { callHost } from '../host/hostCall';
import { takeHostLogin } from '../login/loginStorage';
import {
  HANGING,
  myToken,
  presentLogin,
  refuseToken,
  standing,
  trustToken,
  whileItHolds,
} from '../login/session';

/**
 * Takes over the login that the Android host holds, if somebody is signed in
 * there. Whatever tells the login meanwhile ends the wait, and so does a host that is silent for
 * long; what it answers after all still counts.
 */
export async function takeHostToken(): Promise<void> {
  const login = presentLogin();
  const asked = callHost('base', 'getUserInfo', {}).then((user) => {
    // The host may have launched with somebody else since.
    if (user?.token && login === presentLogin()) takeHostLogin(user.token);
  });
  let end = () => {};
  const otherwise = new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, HANGING);
    // A launch may name the user, and leave his token to this very answer.
    const stop = message.subscribe('login', () => myToken() && resolve());
    end = () => {
      clearTimeout(timer);
      stop();
      trustToken();
    };
  });
  await whileItHolds(() => Promise.race([asked, otherwise]).finally(end));
}

/** The back end has refused a token: an Android host may have renewed it. */
export async function replaceToken(refused: string): Promise<void> {
  refuseToken(refused);
  if (standing() !== 'doubted') return;
  await takeHostToken().catch(unlessStale(() => {}));
  // Where it has not, the next request asks again.
  refuseToken(refused);
}
