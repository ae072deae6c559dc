import type { Answer, HostModules, PartsOf, ResultOf } from '../../src/services/host/hostModules';
import { phone, type PhoneOS } from './phone';

/** One operation of a host module. */
export interface HostOperation<Operation = any> {
  /** The only phone whose host offers it. */
  on?: PhoneOS;
  /** Does the work and gives the result; throwing answers an error. */
  run?(
    ...given: PartsOf<Operation> extends [...infer Given, Answer<any>] ? Given : PartsOf<Operation>
  ): ResultOf<Operation> | Promise<ResultOf<Operation>>;
}

/** A host module with all its operations. */
export type HostModule<Module extends keyof HostModules> = {
  [Name in keyof HostModules[Module]]: HostOperation<HostModules[Module][Name]>;
};

const isLacking = (operation: string) =>
  phone.lack.includes(operation) || phone.lack.includes(operation.split('.')[0]!);

/** What crosses the bridge is plain data: functions and instances stay behind. */
const cross = (value: unknown) =>
  value === undefined ? undefined : JSON.parse(JSON.stringify(value));

async function answer(name: string, operation: HostOperation, args: unknown[]) {
  if (phone.delay) await new Promise((resolve) => setTimeout(resolve, phone.delay));
  if (name in phone.failures) throw phone.failures[name];
  const given = phone.answers[name];
  if (name in phone.answers) {
    return typeof given === 'function' ? given(...args) : given;
  }
  return operation.run?.(...(args as never[]));
}

function call(name: string, operation: HostOperation, given: unknown[]) {
  const callback = typeof given.at(-1) === 'function' ? (given.at(-1) as Function) : undefined;
  const args = (callback ? given.slice(0, -1) : given).map(cross);
  phone.calls.push({ operation: name, args });
  answer(name, operation, args).then(
    (result) => callback?.(null, cross(result)),
    (error) => callback?.(error instanceof Error ? error.message : error),
  );
}

/**
 * The module as `NativeModules` shows it: only the operations that the running
 * host offers, looked up at each access, so that a test can change the host.
 */
export function offerModule(
  name: string,
  operations: Record<string, HostOperation>,
): object | undefined {
  const offers = (key: string) => {
    const operation = operations[key];
    return (
      operation && (!operation.on || operation.on === phone.os) && !isLacking(`${name}.${key}`)
    );
  };
  if (isLacking(name) || !Object.keys(operations).some(offers)) return undefined;
  const offered: Record<string, unknown> = { addListener() {}, removeListeners() {} };
  for (const key of Object.keys(operations).filter(offers)) {
    offered[key] = (...args: unknown[]) => call(`${name}.${key}`, operations[key]!, args);
  }
  return offered;
}
