import { message } from '../eventChannel';
import { callHost } from '../hostCall';
import { takeHostLogin } from '../loginStorage';
import { myToken, trustToken, whileItHolds } from '../session';
import { LONGEST } from './exchange';

/**
 * Takes over the login that the Android host holds. Gives nothing when nobody is
 * signed in, or a host is silent for as long as a request may take. Whatever tells the
 * login meanwhile ends the wait.
 */
export async function takeHostToken(): Promise<string | undefined> {
  const asked = callHost('base', 'getUserInfo', {}).then((user) => {
    if (user?.token) takeHostLogin(user.token);
  });
  let end = () => {};
  const otherwise = new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, LONGEST);
    const stop = message.subscribe('login', resolve);
    end = () => {
      clearTimeout(timer);
      stop();
      trustToken();
    };
  });
  await whileItHolds(() => Promise.race([asked, otherwise]).finally(end));
  return myToken() || undefined;
}
