/** What lies on the simulated phone: kept in a browser over reloads, fresh in each test. */
const inMemory = new Map<string, string>();
const browser = () => (typeof document === 'undefined' ? undefined : globalThis.localStorage);

export function deviceMemory(area: 'storage' | 'keychain') {
  const name = (key: string) => `${area}:${key}`;
  return {
    get: (key: string) => browser()?.getItem(name(key)) ?? inMemory.get(name(key)) ?? null,
    set(key: string, value: string) {
      if (typeof value !== 'string') throw new Error('Only texts can be stored');
      if (browser()) browser()!.setItem(name(key), value);
      else inMemory.set(name(key), value);
    },
    remove(key: string) {
      browser()?.removeItem(name(key));
      inMemory.delete(name(key));
    },
  };
}

export function forgetDeviceMemory() {
  inMemory.clear();
  browser()?.clear();
}
