import AsyncStorage from '@react-native-async-storage/async-storage';
import * as Keychain from 'react-native-keychain';

/**
 * Key-value storage of the device, and its keychain for secrets. One queue for
 * both: callers do not wait for their writes, but a login saved after a logout
 * must not be removed by it.
 */
let queue: Promise<unknown> = Promise.resolve();

function inOrder<T>(step: () => Promise<T>): Promise<T> {
  const done = queue.then(step, step);
  queue = done.catch(() => {});
  return done;
}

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

export const secureStorage = {
  get: (key: string): Promise<string | null> =>
    inOrder(async () => {
      const entry = await Keychain.getGenericPassword({ service: key });
      return entry ? entry.password : null;
    }),
  /** One that can't be stored leaves no former one behind. */
  set: (key: string, value: string): Promise<void> =>
    inOrder(async () => {
      try {
        await Keychain.setGenericPassword(key, value, {
          service: key,
          accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
        });
      } catch (failure) {
        await Keychain.resetGenericPassword({ service: key });
        throw failure;
      }
    }),
  remove: (key: string): Promise<void> =>
    inOrder(async () => {
      await Keychain.resetGenericPassword({ service: key });
    }),
};
