import { callHost, hostOperation } from '../host/hostCall';
import type { Answer } from '../host/hostModules';

/** Values that the host keeps for as long as it runs, over several instances of the module. */
export const cache = {
  sessionSet(key: string, value: unknown, callback: Answer = () => {}): void {
    hostOperation('session', 'set')?.({ key, value }, callback);
  },

  /** Hands over no value when the host has none or fails. */
  sessionGet(key: string, callback: (value?: any) => void): void {
    callHost('session', 'get', { key }).then(callback, (error) => {
      console.warn('session.get', key, error);
      callback();
    });
  },
};
