import { globalValueConfig } from './globalValueConfig';

let token: string | undefined;
let login = {};

/** Stands for the login that holds at this moment. One whose token comes later is still the same. */
function presentLogin(): object {
  if (token && token !== globalValueConfig.token) login = {};
  token = globalValueConfig.token;
  return login;
}

/**
 * A value that belongs to the login, and is gone when it ends:
 *
 *     const drafts = ofLogin(() => new Map<Id, string>());
 *     drafts().set(id, text);
 *
 * Ask for it at each use: the next login begins with one of its own.
 */
export function ofLogin<Value>(begin: () => Value): () => Value {
  const held = new WeakMap<object, { value: Value }>();
  return () => {
    const owner = presentLogin();
    const known = held.get(owner) ?? { value: begin() };
    held.set(owner, known);
    return known.value;
  };
}
