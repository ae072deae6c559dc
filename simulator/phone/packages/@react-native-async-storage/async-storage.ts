/*
 * Wraps the device memory named 'storage' in async functions, since callers of this package expect
 * promises.
 */
import { deviceMemory } from '../../deviceMemory';

const storage = deviceMemory('storage');

export default {
  getItem: async (key: string) => storage.get(key),
  setItem: async (key: string, value: string) => storage.set(key, value),
  removeItem: async (key: string) => storage.remove(key),
};
