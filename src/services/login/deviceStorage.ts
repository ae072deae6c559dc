import AsyncStorage from '@react-native-async-storage/async-storage';
import * as Keychain from 'react-native-keychain';
import { Failure } from '../failure';

/** Milliseconds after which a step counts as failed: some phones never answer for their keychain. */
const LONGEST = 5000;

/**
 * One step after the other: callers do not wait for their writes, but a login saved after a logout
 * must not be removed by it.
 */
function newQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return function inOrder<T>(step: () => Promise<T>): Promise<T> {
    const done = last.then(
      () =>
        new Promise<T>((resolve, reject) => {
          const timer = setTimeout(() => reject(new Failure()), LONGEST);
          step()
            .finally(() => clearTimeout(timer))
            .then(resolve, reject);
        }),
    );
    last = done.catch(() => {});
    return done;
  };
}

const inOrder = newQueue();
const inKeychain = newQueue();

/** Key-value storage of the device. */
export const deviceStorage = {
  get: (key: string): Promise<string | null> => inOrder(() => AsyncStorage.getItem(key)),
  set: (key: string, value: string): Promise<void> =>
    inOrder(() => AsyncStorage.setItem(key, value)),
  remove: (key: string): Promise<void> => inOrder(() => AsyncStorage.removeItem(key)),
  /** Removes these if the text under `key` asks for it: one step, so that nobody reads them meanwhile. */
  removeIf: (keys: string[], key: string, asks: (text: string | null) => boolean): Promise<void> =>
    inOrder(async () => {
      if (asks(await AsyncStorage.getItem(key).catch(() => null))) {
        await Promise.all(keys.map((each) => AsyncStorage.removeItem(each)));
      }
    }),
};

/** Its keychain, for secrets. */
export const secureStorage = {
  get: (key: string): Promise<string | null> =>
    inKeychain(async () => {
      const entry = await Keychain.getGenericPassword({ service: key });
      return entry ? entry.password : null;
    }),
  /** One that is refused leaves no former one behind. One that only takes long may still be stored. */
  set: (key: string, value: string): Promise<void> =>
    inKeychain(async () => {
      try {
        await Keychain.setGenericPassword(key, value, {
          service: key,
          accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
        });
      } catch (refusal) {
        await Keychain.resetGenericPassword({ service: key });
        throw refusal;
      }
    }),
  remove: (key: string): Promise<void> =>
    inKeychain(async () => {
      await Keychain.resetGenericPassword({ service: key });
    }),
};
