import { Failure } from '../services/failure';

const hostForm = (failure: unknown) => (failure instanceof Failure ? failure.published : failure);

/**
 * The same operation for the hosts' other modules, which know no `Failure`: it rejects with the
 * host's own error, a text, a record or nothing.
 */
export const forHosts =
  <Args extends unknown[], Answer>(run: (...args: Args) => Answer) =>
  (...args: Args): Answer => {
    const answer = run(...args);
    return answer instanceof Promise
      ? (answer.catch((failure) => Promise.reject(hostForm(failure))) as Answer)
      : answer;
  };

export const allForHosts = <Operations extends object>(operations: Operations): Operations =>
  Object.fromEntries(
    Object.entries(operations).map(([name, part]) => [
      name,
      typeof part === 'function' ? forHosts(part) : part,
    ]),
  ) as Operations;
