/*
 * Keeps passwords in the device memory named 'keychain', one for each service; setting another for
 * the same service replaces it.
 */
import { deviceMemory } from '../deviceMemory';

const keychain = deviceMemory('keychain');

export const ACCESSIBLE = { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'after-first-unlock' };

export async function setGenericPassword(
  username: string,
  password: string,
  { service }: { service: string },
) {
  keychain.set(service, password);
  return { service, username };
}

export async function getGenericPassword({ service }: { service: string }) {
  const password = keychain.get(service);
  // Only the password was stored, so the service stands in for the user name. The check is for
  // `null`, so an empty password still counts as an entry.
  return password === null ? false : { service, username: service, password };
}

export async function resetGenericPassword({ service }: { service: string }) {
  keychain.remove(service);
  return true;
}
