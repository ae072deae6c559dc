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

/** Calls an operation and settles with its answer; a host without it rejects. */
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
    run(argument, (error: unknown, result: any) =>
      error ? reject(failureOf(error)) : resolve(result),
    );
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
