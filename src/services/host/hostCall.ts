import { NativeModules, Platform } from 'react-native';
import { windowsSettled } from '../../look/layer/windows';
import { Failure, failureOf } from '../failure';
import type { HostModules, RecordOf, ResultOf } from './hostModules';

type Module = keyof HostModules;

export const NOT_OFFERED = '当前版本不支持该功能，请升级到最新版本APP';
const lacking = () => new Failure(NOT_OFFERED);

/** Modules and operations that threw when they were reached: the host has not built them as it should. */
const faulty = new Set<string>();

/** A mistake of the host names itself. From then on the operation counts as one that the host lacks. */
function tellMistake(name: string, error: unknown): void {
  faulty.add(name);
  const errorInfo = `The host's ${name} failed: ${failureOf(error).message}`;
  if (__DEV__) console.error(errorInfo);
  else tellHost('extra', 'recordError', { errorInfo, showDialog: false });
}

/** Takes a step into a host module. One that throws is told, and ends nothing but itself. */
export function guarded<T>(name: string, step: () => T, otherwise?: () => void): T | undefined {
  try {
    return step();
  } catch (error) {
    tellMistake(name, error);
    otherwise?.();
    return undefined;
  }
}

/** A module of the host, or nothing when this host lacks it. */
export const hostModule = (module: Module): Record<string, unknown> | undefined =>
  faulty.has(module)
    ? undefined
    : (guarded(module, () => NativeModules[module] as Record<string, unknown> | null) ?? undefined);

function find(module: Module, operation: string): ((...args: any[]) => void) | undefined {
  const name = `${module}.${operation}`;
  const offered = hostModule(module);
  const found = offered?.[operation];
  if (typeof found !== 'function' || faulty.has(name)) return undefined;
  return (...args) => {
    const answer = args.at(-1);
    const refuse = () => typeof answer === 'function' && answer(lacking());
    guarded(name, () => found.apply(offered, args), refuse);
  };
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
  if (!run) return Promise.reject(lacking());
  const longest = patience[`${module}.${operation}`];
  const ask = () =>
    new Promise<ResultOf<HostModules[M][O]>>((resolve, reject) => {
      const giveUp = () => reject(new Failure('操作超时，请重试', { isUnanswered: true }));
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
