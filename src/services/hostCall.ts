import { NativeModules, Platform } from 'react-native';
import { windowsSettled } from '../look/layer/windows';
import { Failure, failureOf } from './failure';
import type { HostModules, RecordOf, ResultOf } from './hostModules';

type Module = keyof HostModules;

function find(module: string, operation: string): ((...args: any[]) => void) | undefined {
  const offered = NativeModules[module];
  const found = offered?.[operation];
  return typeof found === 'function' ? found.bind(offered) : undefined;
}

/** The operation of a host module, or nothing when this host does not offer it. */
export const hostOperation = <M extends Module, O extends keyof HostModules[M] & string>(
  module: M,
  operation: O,
) => find(module, operation) as HostModules[M][O] | undefined;

/**
 * Milliseconds after which a host will not answer any more: 5 seconds for what it knows, half a
 * minute for what it works out. All else may wait for its user.
 */
const patience: Record<string, number | undefined> = {
  'base.getDeviceInfo': 5000,
  'extra.getVersion': 5000,
  'session.get': 5000,
  'util.getNetConfig': 5000,
  'util.createQRCode': 30_000,
  'util.decodeQrCode': 30_000,
};

/**
 * Calls an operation and settles with its answer; a host without it rejects, and so does one that
 * is silent without having to ask its user.
 */
export function callHost<M extends Module, O extends keyof HostModules[M] & string>(
  module: M,
  operation: O,
  argument: RecordOf<HostModules[M][O]>,
): Promise<ResultOf<HostModules[M][O]>> {
  const run = find(module, operation);
  if (!run) return Promise.reject(new Failure('当前版本不支持该功能'));
  const longest = patience[`${module}.${operation}`];
  const ask = () =>
    new Promise<ResultOf<HostModules[M][O]>>((resolve, reject) => {
      const giveUp = () => reject(new Failure('应用没有响应，请稍后重试', { isUnanswered: true }));
      const timer = longest && setTimeout(giveUp, longest);
      run(argument, (error: unknown, result: any) => {
        clearTimeout(timer);
        // An empty text is an error as well, unless there is a result.
        if (error || (error === '' && !result)) reject(failureOf(error));
        else resolve(result);
      });
    });
  // What may ask its user opens a window.
  return longest || Platform.OS !== 'ios' ? ask() : windowsSettled().then(ask);
}

/** Tells the host something where it wants to hear it; nothing is waited for. */
export function tellHost<M extends Module, O extends keyof HostModules[M] & string>(
  module: M,
  operation: O,
  argument: RecordOf<HostModules[M][O]>,
): void {
  find(module, operation)?.(argument, () => {});
}
