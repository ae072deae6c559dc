import { NativeModules } from 'react-native';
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

/** What a host knows by itself. All else may wait for its user or for the network. */
const known = ['base.getDeviceInfo', 'extra.getVersion', 'session.get', 'util.getNetConfig'];

/** Milliseconds after which a host will not tell any more what it knows. */
const LONGEST = 5000;

/**
 * Calls an operation and settles with its answer; a host without it rejects, and so does one that
 * is silent about what it knows.
 */
export function callHost<M extends Module, O extends keyof HostModules[M] & string>(
  module: M,
  operation: O,
  argument: RecordOf<HostModules[M][O]>,
): Promise<ResultOf<HostModules[M][O]>> {
  return new Promise((resolve, reject) => {
    const run = find(module, operation);
    if (!run) {
      reject(new Failure('当前版本不支持该功能'));
      return;
    }
    const patience = known.includes(`${module}.${operation}`)
      ? setTimeout(() => reject(new Failure('应用没有响应，请稍后重试')), LONGEST)
      : undefined;
    run(argument, (error: unknown, result: any) => {
      clearTimeout(patience);
      if (error) reject(failureOf(error));
      else resolve(result);
    });
  });
}

/** Tells the host something where it wants to hear it; nothing is waited for. */
export function tellHost<M extends Module, O extends keyof HostModules[M] & string>(
  module: M,
  operation: O,
  argument: RecordOf<HostModules[M][O]>,
): void {
  find(module, operation)?.(argument, () => {});
}
