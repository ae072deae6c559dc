import { NativeModules } from 'react-native';

export type HostCallback = (error: unknown, result?: any) => void;
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Operation = (...args: any[]) => void;

/** The operation of a host module, or nothing when this host does not offer it. */
export function hostOperation(module: string, operation: string): Operation | undefined {
  const offered = NativeModules[module];
  const found = offered?.[operation];
  return typeof found === 'function' ? found.bind(offered) : undefined;
}

/** Calls an operation and settles with its answer; a host without it rejects. */
export function callHost<T = unknown>(
  module: string,
  operation: string,
  argument: object = {},
): Promise<T> {
  return new Promise((resolve, reject) => {
    const run = hostOperation(module, operation);
    if (!run) {
      reject('当前版本不支持该功能');
      return;
    }
    run(argument, (error: unknown, result: T) => (error ? reject(error) : resolve(result)));
  });
}

/** Tells the host something where it wants to hear it; nothing is waited for. */
export function tellHost(module: string, operation: string, argument: object): void {
  hostOperation(module, operation)?.(argument, () => {});
}

/**
 * The text of a failure, whatever its form: the host's text or {error}, a
 * request's {message}, an exception. Empty when it says nothing.
 */
export function failureText(failure: unknown): string {
  if (typeof failure === 'string') return failure;
  if (!failure || typeof failure !== 'object') return '';
  const { error, message } = failure as { error?: unknown; message?: unknown };
  return typeof error === 'string' ? error : typeof message === 'string' ? message : '';
}
